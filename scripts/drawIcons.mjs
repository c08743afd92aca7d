// Draws the pictures that phones show before the app runs. Run it when the cover that they are cut from changes.
import { readFileSync } from 'node:fs';
import { chromium } from '@playwright/test';
import { findChromium, installChromium } from './machine.mjs';

const cover = readFileSync('src/design-system/pictures/artwork/cover.svg', 'utf8');
const navy = '#13294B';

installChromium();
const browser = await chromium.launch({ executablePath: findChromium() });
const page = await browser.newPage({ viewport: { width: 1024, height: 1024 } });
await draw('icon', '0 130 375 375', `background: ${navy}`);
// A circle cuts less off the sun when it has more room. Of an icon Android shows the middle two thirds in one shape or
// another, and the rest only while the icon moves.
await draw('icon-android', '-117.5 2.5 615 615', `background: ${navy}`);
await draw('start', '-15 105 410 410', `background: ${navy}; border-radius: 50%`);
await browser.close();

async function draw(name, viewBox, style) {
  const picture = cover.replace(/width.*viewBox="[^"]*"/, `viewBox="${viewBox}" style="display: block; ${style}"`);
  await page.setContent(`<body style="margin: 0">${picture}`);
  await page.screenshot({ path: `assets/${name}.png`, omitBackground: true });
}
