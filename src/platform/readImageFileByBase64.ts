import { File } from 'expo-file-system';

/** A picture as uploads take it: Base64 text without the header of a data address. Fails when it can't be read. */
export const readImageFileByBase64 = (address: string): Promise<string> => new File(address).base64();
