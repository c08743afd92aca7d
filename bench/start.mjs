// How soon the sign-in page shows its first text, and how much JavaScript that takes, against an almost empty page of
// an app with the usual tabs. Both are opened in turns on a processor as slow as a phone's.
import { chromium } from '@playwright/test';
import { exportApp, serveBuild } from '../scripts/builds.mjs';
import { findChromium, installChromium, installPackages } from '../scripts/machine.mjs';

const rounds = 15;
const slowdown = 4;
const limit = 1.25;

installPackages();
installChromium();

const builds = [
  await exportApp('sign-in page', 'sandbox', '-p web'),
  await exportApp('floor page', 'sandbox', '-p web bench/floor'),
];
if (builds.includes(undefined)) process.exit(1);
const [signIn, floor] = await Promise.all(builds.map(serveBuild));

const browser = await chromium.launch({ executablePath: findChromium() });
const context = await browser.newContext({ viewport: { width: 375, height: 812 } });
// From now on the first steps with the app are done, and it starts with the sign-in page.
await open(`${signIn}/?sandbox=bench&as=nobody`);

const opened = { signIn: [], floor: [] };
for (let round = 0; round < rounds; round += 1) {
  opened.floor.push(await open(floor));
  opened.signIn.push(await open(`${signIn}/?sandbox=bench`));
}
await browser.close();

const compare = (label, unit, key) => {
  // Whatever else the machine does only adds to a time, so the fastest round tells most.
  const [app, least] = [opened.signIn, opened.floor].map(pages => Math.min(...pages.map(page => page[key])));
  const ratio = app / least;
  const verdict = ratio <= limit ? 'fine' : 'TOO MUCH';
  console.log(
    `${label}: ${ratio.toFixed(2)} times the floor (${app} to ${least} ${unit}), at most ${limit}: ${verdict}`,
  );
};
compare('First text', 'ms', 'textMs');
compare('JavaScript', 'kB', 'scriptKb');
process.exit();

async function open(url) {
  const page = await context.newPage();
  const client = await context.newCDPSession(page);
  await client.send('Network.setCacheDisabled', { cacheDisabled: true });
  await client.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
  await page.goto(url, { waitUntil: 'commit' });
  const textMs = await page.waitForFunction(timeOfFirstText, undefined, { polling: 'raf' });
  // What the page loads right afterwards is part of it.
  await page.waitForTimeout(1000);
  const result = { textMs: await textMs.jsonValue(), scriptKb: await page.evaluate(loadedScriptKb) };
  await page.close();
  return result;
}

function timeOfFirstText() {
  const root = document.getElementById('root');
  const isText = element => [...element.childNodes].some(node => node.nodeType === Node.TEXT_NODE);
  const isVisible = element => element.checkVisibility({ opacityProperty: true });
  const isShown = [...(root?.querySelectorAll('*') ?? [])].some(element => isText(element) && isVisible(element));
  return isShown && Math.round(performance.now());
}

function loadedScriptKb() {
  const scripts = performance.getEntriesByType('resource').filter(({ name }) => name.endsWith('.js'));
  return Math.round(scripts.reduce((sum, { decodedBodySize }) => sum + decodedBodySize, 0) / 1000);
}
