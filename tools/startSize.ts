// Prints how many KB of compressed script a returning user's browser asks for before it shows the first card, file by
// file and, on the last line, in all. Needs the exported web app.
import { chromium } from '@playwright/test';
import { basename } from 'node:path';
import { gzipSync } from 'node:zlib';
import { startSignedIn } from '../e2e/user';
import { launchServices } from '../local/launch';

declare global {
  var scriptsAtFirstCard: string[];
}

/** Runs in the page. A lazy file's tag is there only while it loads. The round buttons come with the deck's first card. */
const NOTE_SCRIPTS_AT_FIRST_CARD = `
  const scripts = new Set();
  new MutationObserver((_, observer) => {
    for (const { src } of document.scripts) if (src) scripts.add(src);
    if (!document.querySelector('[aria-label="行きたい"][aria-pressed]')) return;
    observer.disconnect();
    window.scriptsAtFirstCard = [...scripts];
  }).observe(document, { childList: true, subtree: true });`;

async function main() {
  const services = await launchServices();
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM_PATH });
  try {
    const page = await browser.newPage({
      baseURL: services.url,
      viewport: { width: 390, height: 844 },
      locale: 'ja-JP',
    });
    page.setDefaultTimeout(60_000);
    await page.addInitScript(NOTE_SCRIPTS_AT_FIRST_CARD);
    await startSignedIn(page, services);
    const scripts = await (await page.waitForFunction(() => globalThis.scriptsAtFirstCard)).jsonValue();

    let total = 0;
    for (const script of scripts) {
      const size = gzipSync(await (await fetch(script)).arrayBuffer()).length / 1024;
      console.log(`${size.toFixed(0).padStart(5)} KB  ${basename(script)}`);
      total += size;
    }
    // As text: FORCE_COLOR has a number printed among codes for its colour.
    console.log(String(Math.round(total)));
  } finally {
    await browser.close();
    await services.stop();
  }
}

main();
