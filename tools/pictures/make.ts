import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname, extname } from 'node:path';
import { chromium } from '@playwright/test';
import { type Sheet, svgOf } from '../../local/pictures/sheet';
import { campaignPictures } from './campaign';
import { districtPictures } from './district';
import { ornaments } from './ornaments';
import { settingsPictures } from './settings';
import { tieUpPictures } from './tieUp';

/** The pictures are committed, so this is for whoever changes a drawing. The lettering wants the Noto CJK fonts. */

/** By their path below `src/assets/images/`, whose ending says what is made: WebP, JPEG or PNG at twice the box, or SVG. */
const PICTURES: Record<string, () => Sheet> = {
  ...campaignPictures,
  ...districtPictures,
  ...ornaments,
  ...settingsPictures,
  ...tieUpPictures,
};

/** Runs in the browser, which has the encoders. */
async function encode([svg, type]: readonly [string, string]) {
  const image = new Image();
  image.src = `data:image/svg+xml,${encodeURIComponent(svg)}`;
  await image.decode();
  const canvas = Object.assign(document.createElement('canvas'), { width: image.width, height: image.height });
  canvas.getContext('2d')!.drawImage(image, 0, 0);
  return canvas.toDataURL(type, 0.8).split(',')[1]!;
}

async function main(word = '') {
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM_PATH });
  const page = await browser.newPage();
  for (const [path, draw] of Object.entries(PICTURES).filter(([one]) => one.includes(word))) {
    const format = extname(path).slice(1).replace('jpg', 'jpeg');
    const bytes =
      format === 'svg'
        ? Buffer.from(`${svgOf(draw())}\n`)
        : Buffer.from(await page.evaluate(encode, [svgOf(draw(), 2), `image/${format}`] as const), 'base64');
    const file = `src/assets/images/${path}`;
    mkdirSync(dirname(file), { recursive: true });
    writeFileSync(file, bytes);
    console.log(`${path}  ${(bytes.length / 1024).toFixed(1)} KB`);
  }
  await browser.close();
}

void main(process.argv[2]);
