/** Safari on iPhones draws on no canvas of more than 4096 × 4096 pixels, and their photos can have 24 or 48 million. */
const MOST_PIXELS = 16_700_000;

/**
 * Browsers that hide who is using them give back noise for whatever was drawn, and a photo would become coloured stripes.
 * Some only touch each pixel's last bits, which does no harm.
 */
function checkCanvas() {
  const blank = new OffscreenCanvas(4, 4).getContext('2d')!.getImageData(0, 0, 4, 4);
  if (blank.data.some((part) => part > 15)) throw new Error('The browser gives back other pixels than were drawn');
}

/** Fails for what the browser can't read, which in most browsers includes HEIC. */
export async function toJpeg(uri: string, side: number, quality: number): Promise<string> {
  checkCanvas();
  const picture = new Image();
  picture.src = uri;
  await picture.decode();
  const { naturalWidth: width, naturalHeight: height } = picture;
  const scale = Math.min(1, side / Math.max(width, height), Math.sqrt(MOST_PIXELS / (width * height)));
  const scaled = (length: number) => Math.max(1, Math.round(length * scale));
  const canvas = new OffscreenCanvas(scaled(width), scaled(height));
  const context = canvas.getContext('2d')!;
  // JPEG knows no transparency, and would make it black.
  context.fillStyle = 'white';
  context.fillRect(0, 0, canvas.width, canvas.height);
  context.imageSmoothingQuality = 'high';
  context.drawImage(picture, 0, 0, canvas.width, canvas.height);
  return URL.createObjectURL(await canvas.convertToBlob({ type: 'image/jpeg', quality }));
}
