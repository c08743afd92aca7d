// How soon the home says what is due, from the tap on "Log in", against the two waits that no app can spare: for the
// identity provider, and then for the slowest answer about the account. Both are measured in the same page. Texts come
// late where the phone has those of the last time: nobody may wait for them.
import { chromium } from '@playwright/test';
import { exportApp, serveBuild } from '../scripts/builds.mjs';
import { findChromium, installChromium, installPackages } from '../scripts/machine.mjs';

const rounds = 9;
const limit = 1.1;
const textDelayMs = 2000;
const waits = { '/bare/sign-in': 300, '/bare/account': 700 };
const answers = {
  ...waits,
  '/__sandbox/native/OktaServiceApi.authorization': 300,
  '/api/ac/v1/account/summary': 700,
  '/api/ac/v1/account/shared-data': 500,
  '/api/ac/v1/account/transactions': 500,
  '/api/ac/v1/card-services/controls/settings': 500,
  '/api/ac/v1/payments/scheduled': 500,
  '/api/ac/v1/rewards/catalogItems': 500,
  '/api/ac/v1/rewards/transactions': 500,
  '/api/ngac/cm/v1/clients/tesselcashback/properties': 500,
};

installPackages();
installChromium();

const build = await exportApp('browser build', 'sandbox', '-p web');
if (!build) process.exit(1);
const address = await serveBuild(build);

const browser = await chromium.launch({ executablePath: findChromium() });
const measured = { first: [], next: [] };
for (let round = 0; round < rounds; round += 1) {
  const context = await browser.newContext({ viewport: { width: 375, height: 812 } });
  const bank = `${address}/~home-${round}`;
  const data = Object.entries(answers).map(([path, delayMs]) => ({ path, delayMs }));
  await context.request.post(`${bank}/__sandbox/answers`, { data });
  measured.first.push(await signIn(context, bank, `${address}/?sandbox=home-${round}&as=nobody`));
  // The phone knows by now what the card offers and how its pages are worded.
  await context.addInitScript(delayTexts, textDelayMs);
  measured.next.push(await signIn(context, bank, `${address}/?sandbox=home-${round}`));
  await context.close();
}
await browser.close();

const areFine = [report('First sign-in', measured.first), report('Every other one', measured.next)].every(Boolean);
process.exit(areFine ? 0 : 1);

function report(label, visits) {
  const [homeMs, bareMs] = ['homeMs', 'bareMs'].map(key => median(visits.map(visit => visit[key])));
  const ratio = median(visits.map(visit => visit.homeMs / visit.bareMs));
  const isFine = ratio <= limit;
  console.log(
    `${label}: ${ratio.toFixed(2)} times the bare waits (${homeMs} to ${bareMs} ms), at most ${limit}: ${isFine ? 'fine' : 'TOO MUCH'}`,
  );
  return isFine;
}

function median(values) {
  return values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)];
}

async function signIn(context, bank, url) {
  const page = await context.newPage();
  await page.goto(url);
  await page.getByTestId('loginUsernameTextField').fill('jane_roe');
  await page.getByTestId('loginPasswordTextField').fill('Sandbox-2024!');
  // While people type, the app loads its other pages.
  await page.waitForFunction(hasOtherPages);
  await page.waitForTimeout(1000);

  const bareMs = await page.evaluate(
    timeOfBareWaits,
    Object.keys(waits).map(path => bank + path),
  );
  const figures = page.evaluate(timeFromTapToFigures);
  await page.getByTestId('loginSubmitButton').click();
  const homeMs = await figures;
  await page.close();
  return { homeMs, bareMs };
}

/** In the page: held back by the sandbox, they would take connections from the bank, which has a server of its own. */
function delayTexts(delayMs) {
  const send = globalThis.fetch;
  globalThis.fetch = async (url, options) => {
    if (url.includes('/content/graphql/')) await new Promise(resolve => setTimeout(resolve, delayMs));
    return send(url, options);
  };
}

function hasOtherPages() {
  return performance.getEntriesByType('resource').some(({ name }) => /\blater\b.*\b(js|bundle)\b/.test(name));
}

async function timeOfBareWaits(urls) {
  const startedAt = performance.now();
  for (const url of urls) await fetch(url).then(answer => answer.text());
  return Math.round(performance.now() - startedAt);
}

/** Until the amount can be read: in sight, and no loader above it. */
function timeFromTapToFigures() {
  return new Promise(resolve => {
    let tappedAt;
    addEventListener('click', ({ timeStamp }) => (tappedAt = timeStamp), { capture: true, once: true });
    const look = () => {
      const text = document.querySelector('[data-testid=minimumPaymentText]');
      const { x, y, width, height } = text?.getBoundingClientRect() ?? {};
      const isShown =
        text?.textContent === 'Minimum Payment: $35.00' &&
        text.contains(document.elementFromPoint(x + width / 2, y + height / 2));
      if (isShown) resolve(Math.round(performance.now() - tappedAt));
      else requestAnimationFrame(look);
    };
    look();
  });
}
