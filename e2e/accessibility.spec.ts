import type { Page } from '@playwright/test';
import axe from 'axe-core';
import { tabOf } from '../src/navigation/Route';
import { expect, test } from './test';

/** Both are in `src/app/testBuildRoutes.ts`. */
declare const allPaths: () => Promise<string[]>;
declare const openPage: (path: string) => Promise<void>;

// Axe compares the colours of what is in sight only.
test.use({ viewport: { width: 375, height: 5000 } });

// Each lane takes its share of the pages, side by side with the others.
const lanes = [0, 1, 2];

for (const lane of lanes) {
  test(`nothing keeps cardholders from what is on their pages (${lane + 1})`, async ({ openApp, page }) => {
    await openApp('/gallery?as=jane_roe');
    const paths = (await findPages(page)).filter(path => tabOf({ path }) !== undefined);
    expect(await faultsOn(page, shareOf(lane, paths))).toEqual([]);
  });

  test(`nothing keeps anybody from what is on the pages before sign-in (${lane + 1})`, async ({ openApp, page }) => {
    await openApp('/gallery?as=nobody');
    const paths = (await findPages(page)).filter(path => tabOf({ path }) === undefined);
    expect(await faultsOn(page, shareOf(lane, paths))).toEqual([]);
  });
}

for (const color of ['own', 'white', 'yellow', 'red', 'black']) {
  test(`whatever the gallery shows can be used in a store's colour: ${color}`, async ({ openApp, page }) => {
    await openApp(`/gallery?as=nobody&color=${color}`);
    await galleryHeading(page).waitFor();
    const parts = await page.getByRole('link').allTextContents();
    const paths = parts.map(part => `/gallery?part=${part}`);
    expect(await faultsOn(page, paths)).toEqual([]);
  });
}

const galleryHeading = (page: Page) => page.getByRole('heading', { name: 'Component gallery' });

async function findPages(page: Page) {
  await galleryHeading(page).waitFor();
  return page.evaluate(() => allPaths());
}

const shareOf = (lane: number, paths: string[]) => paths.filter((_, index) => index % lanes.length === lane);

async function faultsOn(page: Page, paths: string[]): Promise<string[]> {
  await page.evaluate(axe.source);
  const faults: string[] = [];
  for (const path of paths) {
    await page.evaluate(location => openPage(location), path);
    if (!path.includes('part=loader')) await expect(page.getByTestId('animatedLoader')).toHaveCount(0);
    // Not one that peeks in beside the menu.
    if (await page.locator('[data-testid=brokenPage]:not([inert] *)').isVisible())
      faults.push(`${path} cannot be drawn: has src/app/testBuildRoutes.ts the extra that it may need?`);
    let found = await page.evaluate(findFaults);
    // It may have looked before the page knew its own size.
    if (found.length > 0) {
      await page.waitForTimeout(1000);
      found = await page.evaluate(findFaults);
    }
    faults.push(...found.map(fault => `${path}: ${fault}`));
  }
  return faults;
}

async function findFaults() {
  const { violations, incomplete } = await (globalThis as unknown as { axe: typeof axe }).axe.run(document, {
    resultTypes: ['violations', 'incomplete'],
    // Screen readers get other words than the eye on purpose, such as digits one by one.
    rules: { 'label-content-name-mismatch': { enabled: false } },
  });
  // Axe leaves it to people to judge texts in the very colour of their ground; here nobody could read them.
  const unseen = incomplete.map(({ id, nodes }) => ({
    id,
    nodes: nodes.filter(({ any }) => any.some(({ data }) => data?.messageKey === 'equalRatio')),
  }));
  return [...violations, ...unseen].flatMap(({ id, nodes }) =>
    nodes.map(({ html, failureSummary }) => `${id}, ${html}\n${failureSummary}`),
  );
}
