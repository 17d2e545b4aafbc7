/** A picture on the device, as pickers give it. */
export interface LocalFile {
  uri: string;
  name: string;
  type: string;
}

/** What a multipart form takes for a value: on phones the form itself reads local files when it is sent. */
export async function formValue(value: unknown): Promise<string | Blob> {
  return value as string | Blob;
}
