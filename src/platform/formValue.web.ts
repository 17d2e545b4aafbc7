import type { LocalFile } from '@/platform/formValue';

const isLocalFile = (value: unknown): value is LocalFile =>
  typeof value === 'object' && value !== null && typeof (value as LocalFile).uri === 'string';

/** A browser's form doesn't know addresses of files: it would send the text "[object Object]". */
export async function formValue(value: unknown): Promise<string | Blob> {
  if (!isLocalFile(value)) return value as string | Blob;
  const content = await (await fetch(value.uri)).blob();
  return new File([content], value.name, { type: value.type });
}
