import type { Page } from '@playwright/test';

const SHORT = 3;
const LONG = 4;
const RATIONAL = 5;

/** Orientation 6 ("turn it right by a quarter"), and a position: 35° N, 135° E. */
function exif() {
  const tiff = Buffer.alloc(128);
  const entry = (at: number, tag: number, type: number, count: number, value: number) => {
    tiff.writeUInt16LE(tag, at);
    tiff.writeUInt16LE(type, at + 2);
    tiff.writeUInt32LE(count, at + 4);
    tiff.writeUInt32LE(value, at + 8);
  };
  tiff.write('II*\0\x08\0\0\0\x02\0', 'latin1');
  entry(10, 0x0112, SHORT, 1, 6);
  entry(22, 0x8825, LONG, 1, 38);
  tiff.writeUInt16LE(2, 38);
  entry(40, 2, RATIONAL, 3, 68);
  entry(52, 4, RATIONAL, 3, 92);
  [35, 1, 0, 1, 0, 1, 135, 1, 0, 1, 0, 1].forEach((part, index) => tiff.writeUInt32LE(part, 68 + 4 * index));
  const body = Buffer.concat([Buffer.from('Exif\0\0', 'latin1'), tiff]);
  return Buffer.concat([Buffer.from([0xff, 0xe1, 0, body.length + 2]), body]);
}

/** A JPEG as a phone's camera writes it. It is shown with these measures, but stored lying on its side. */
export async function cameraPhoto(page: Page, width: number, height: number): Promise<Buffer> {
  const address = await page.evaluate(
    (size) => Object.assign(document.createElement('canvas'), size).toDataURL('image/jpeg'),
    { width: height, height: width },
  );
  const plain = Buffer.from(address.split(',')[1]!, 'base64');
  return Buffer.concat([plain.subarray(0, 2), exif(), plain.subarray(2)]);
}

/** What is served under an address: its stored measures, and whether it tells more than the picture. */
export async function servedPhoto(page: Page, address: string) {
  const file = await (await page.request.get(address)).body();
  const stored = await page.evaluate(
    async (data) => {
      const blob = await (await fetch(data)).blob();
      const { width, height } = await createImageBitmap(blob, { imageOrientation: 'none' });
      return { width, height };
    },
    `data:image/jpeg;base64,${file.toString('base64')}`,
  );
  return { ...stored, hasExif: file.includes('Exif') };
}
