/** Not expo-clipboard: where the browser refuses, that falls back on `execCommand` and reports success whatever came of it. */
export async function copyText(text: string): Promise<boolean> {
  try {
    await navigator.clipboard.writeText(text);
    return true;
  } catch {
    return false;
  }
}
