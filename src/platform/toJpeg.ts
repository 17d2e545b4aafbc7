import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';

/**
 * Writes a picture anew as JPEG, upright and no larger than `side` either way. Gives the new file's address.
 * What is transparent becomes white: on iOS by the system's encoder, on Android by our patch of the library, which
 * package.json has built from source for that.
 */
export async function toJpeg(uri: string, side: number, quality: number): Promise<string> {
  // Within limits the library never holds the whole photo, which takes some 50 MB.
  const limits = side < Infinity ? { maxWidth: side, maxHeight: side } : undefined;
  const task = ImageManipulator.manipulate(uri, limits);
  const picture = await task.renderAsync();
  const { uri: written } = await picture.saveAsync({ format: SaveFormat.JPEG, compress: quality });
  // Else the picture stays in memory until the garbage collector comes by.
  for (const held of [task, picture]) held.release();
  return written;
}
