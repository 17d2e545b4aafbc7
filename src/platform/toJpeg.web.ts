/** Fails for what the browser can't read, which in most browsers includes HEIC. */
export async function toJpeg(uri: string, side: number, quality: number): Promise<string> {
  const picture = new Image();
  picture.src = uri;
  await picture.decode();
  const scale = Math.min(1, side / Math.max(picture.naturalWidth, picture.naturalHeight));
  const scaled = (length: number) => Math.max(1, Math.round(length * scale));
  const canvas = new OffscreenCanvas(scaled(picture.naturalWidth), scaled(picture.naturalHeight));
  const context = canvas.getContext('2d')!;
  // JPEG knows no transparency, and would make it black.
  context.fillStyle = 'white';
  context.fillRect(0, 0, canvas.width, canvas.height);
  context.imageSmoothingQuality = 'high';
  context.drawImage(picture, 0, 0, canvas.width, canvas.height);
  return URL.createObjectURL(await canvas.convertToBlob({ type: 'image/jpeg', quality }));
}
