import { Image } from 'react-native';

/** Width by height of the picture at an address; 0 where it can't be loaded. */
export const measureAspectRatio = (address: string) =>
  new Promise<number>((resolve) =>
    Image.getSize(
      address,
      (width, height) => resolve(height ? width / height : 0),
      () => resolve(0),
    ),
  );
