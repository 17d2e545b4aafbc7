import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';

/**
 * Writes a picture anew as JPEG, upright and no larger than `side` either way. Gives the new file's address.
 * What is transparent becomes white: on iOS by the system's encoder, on Android by our patch of the library, which
 * package.json has built from source for that.
 */
export async function toJpeg(uri: string, side: number, quality: number): Promise<string> {
  const task = ImageManipulator.manipulate(uri);
  // The picker's measures may be those before the photo is turned upright.
  const whole = await task.renderAsync();
  const { width, height } = whole;
  const isTooLarge = Math.max(width, height) > side;
  const picture = isTooLarge
    ? await task.resize(width > height ? { width: side } : { height: side }).renderAsync()
    : whole;
  const { uri: written } = await picture.saveAsync({ format: SaveFormat.JPEG, compress: quality });
  // Else the pictures stay in memory until the garbage collector comes by.
  for (const held of new Set([task, whole, picture])) held.release();
  return written;
}
