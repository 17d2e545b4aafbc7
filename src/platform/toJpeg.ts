import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';

/**
 * Writes a picture anew as JPEG, upright and no larger than `side` either way. Gives the new file's address.
 * What is transparent becomes white: on iOS by the system's encoder, on Android by our patch of the library, which
 * package.json has built from source for that.
 */
export async function toJpeg(uri: string, side = Infinity): Promise<string> {
  const task = ImageManipulator.manipulate(uri);
  // The picker's measures may be those before the photo is turned upright.
  let picture = await task.renderAsync();
  const { width, height } = picture;
  if (Math.max(width, height) > side) {
    picture = await task.resize(width > height ? { width: side } : { height: side }).renderAsync();
  }
  return (await picture.saveAsync({ format: SaveFormat.JPEG, compress: 1 })).uri;
}
