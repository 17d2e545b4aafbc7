/** Not expo-clipboard: where the browser refuses, that falls back on `execCommand` and reports success whatever came of it. */
export async function copyText(text: string): Promise<boolean> {
  try {
    await navigator.clipboard.writeText(text);
    return true;
  } catch {
    return false;
  }
}

/** Only a window with the focus may read, and a tab that is returned to is visible before it has that. */
export async function readCopiedText(): Promise<string> {
  if (!document.hasFocus()) await new Promise((resolve) => addEventListener('focus', resolve, { once: true }));
  try {
    return await navigator.clipboard.readText();
  } catch {
    return '';
  }
}
