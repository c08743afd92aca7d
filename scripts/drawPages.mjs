// Draws the picture in the README. Run it with `npm start` running when the app looks different (APP_URL: other ports).
import { chromium } from '@playwright/test';
import { findChromium, installChromium } from './machine.mjs';

const address = process.env.APP_URL ?? 'http://localhost:8081';
const phone = { width: 375, height: 812 };

installChromium();
const browser = await chromium.launch({ executablePath: findChromium() });
const pictures = [];
for (const path of ['/?as=nobody', '/home?as=jane_roe', '/payment?as=jane_roe']) {
  // Each with a phone and a bank of its own.
  const page = await browser.newPage({ viewport: phone, reducedMotion: 'reduce' });
  await page.goto(`${address}${path}&sandbox=picture-${Date.now()}`);
  await page.getByRole('heading').first().waitFor();
  // What comes from the bank.
  await page.waitForTimeout(5000);
  pictures.push((await page.screenshot()).toString('base64'));
}

const gap = 24;
const page = await browser.newPage({
  viewport: { width: 3 * phone.width + 4 * gap, height: phone.height + 2 * gap },
});
const images = pictures.map(picture => `<img src="data:image/png;base64,${picture}">`);
await page.setContent(
  `<body style="display: flex; gap: ${gap}px; margin: ${gap}px; background: #DCE3EA">${images.join('')}`,
);
await page.screenshot({ path: 'docs/pages.jpg', quality: 80 });
await browser.close();
