import type { Page } from '@playwright/test';
import { onScreen, openRoute } from '../../../e2e/user';
import { type } from '../gestures';
import type { Scenario } from '../scenario';

/** Noise, which JPEG can't make small: some megabytes after resizing too. */
async function largePhoto(page: Page) {
  const address = await page.evaluate(() => {
    const canvas = Object.assign(document.createElement('canvas'), { width: 2000, height: 1500 });
    const noise = new ImageData(canvas.width, canvas.height);
    for (let at = 0; at < noise.data.length; at++) noise.data[at] = at % 4 === 3 ? 255 : Math.random() * 256;
    canvas.getContext('2d')!.putImageData(noise, 0, 0);
    return canvas.toDataURL('image/jpeg');
  });
  return { name: 'photo.jpg', mimeType: 'image/jpeg', buffer: Buffer.from(address.split(',')[1]!, 'base64') };
}

export const scenarios: Scenario[] = [
  {
    name: 'schedule-memo',
    async open(page) {
      const { button } = onScreen(page);
      const photo = await largePhoto(page);
      await openRoute(page, 'plan/schedule/edit', { type: 'new', planId: 1 });
      const [chooser] = await Promise.all([page.waitForEvent('filechooser'), button('写真を追加').click()]);
      await chooser.setFiles([photo, photo, photo]);
      await button('写真を拡大').nth(2).waitFor();
    },
    gesture: type((page) => onScreen(page).field('URLや電話番号'), '改札の前で待ち合わせ'.repeat(20)),
  },
];
