/** Not expo-clipboard: where the browser refuses, that falls back on `execCommand` and reports success whatever came of it. */
export async function copyText(text: string): Promise<boolean> {
  try {
    await navigator.clipboard.writeText(text);
    return true;
  } catch {
    return false;
  }
}

/** Safari and Firefox read only in a press. */
export const readsOnPress = true;

/**
 * Tries at once, as a press counts only then. A tab that is returned to is visible before it has the focus, and may read
 * only with it.
 */
export async function readCopiedText(): Promise<string | undefined> {
  const read = async () => navigator.clipboard.readText();
  try {
    return await read();
  } catch {
    if (document.hasFocus()) return undefined;
  }
  await new Promise((resolve) => addEventListener('focus', resolve, { once: true }));
  return read().catch(() => undefined);
}
