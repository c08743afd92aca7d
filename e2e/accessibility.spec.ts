import type { Page } from '@playwright/test';
import axe from 'axe-core';
import { unreadMessageId } from '../sandbox/messageThreads';
import { tabOf } from '../src/navigation/Route';
import type { Router } from '../src/navigation/Router';
import { expect, test } from './test';

declare const router: Router;
declare const builtPages: () => Promise<string[]>;

// Pages are simply there, so nobody has to wait for them.
test.use({ contextOptions: { reducedMotion: 'reduce' } });

const flow = { type: 'minimum', amount: 3500 };
const account = { id: '1', name: 'Checking', endingIn: '4821', routing: '021000021', lastUpdated: '2027-03-01' };
const question = { contentTitle: 'Is it safe?', contentHeader: 'Biometrics', contentBody: '<p>Yes.</p>' };
const topicPaths = [
  '/settings/topic-detail',
  '/settings/faq-ask-help/faqs-help-topic-detail',
  '/settings/alerts/account/update/learn-more-alerts',
  '/settings/manage-automatic-payment/payment-topic-details',
  '/payment/manage-automatic-payment/payment-topic-details',
  '/payment/payment-info/payment-topic-details',
  '/home/transaction-and-statement/payment-topic-details',
];

/** By path: what a page cannot be shown without. All others get an empty object. */
const extras: Record<string, unknown> = {
  '/home/transaction-and-statement/transaction-detail': {
    transaction: {
      amount: 1250,
      description: 'Harbor Home, Springfield',
      tranDate: '2027-03-01',
      effPostedDate: '2027-03-02',
      statementDate: '2027-03-15',
      tranCategory: 'PRCH',
      itemList: [{ description: 'Lamp' }],
      location: { addressLine1: '12 Harbor Street' },
    },
  },
  '/home/transaction-and-statement/statement': {
    statement: { tid: '1', statementDate: '2027-03-15', statementRunDate: '2027-03-15' },
  },
  '/home/payment-activity/past-payment-details': {
    payment: { paymentDate: '2027-03-01', paymentMethod: '486', amount: 5000 },
  },
  '/payment/payment-info/payment-activity/past-payment-details': {
    payment: { paymentDate: '2027-03-01', paymentMethod: '', amount: 5000 },
  },
  '/payment/payment-info/payment-activity/payment-activity-details': {
    scheduledPayment: { tranId: '610001', accountEndingIn: '4455', amount: 5000 },
  },
  '/payment/payment-info/payment-due-date': { cycles: [{ cycleNo: 3, cycleDueDay: 5 }] },
  '/payment/payment-source': { flow },
  '/payment/special-payment-calculate': { flow },
  '/payment/payment-info/one-time-payment-step-three': {
    payment: {
      payment: { accountId: account.id, type: 'minimum', amount: 3500, date: '2027-03-01' },
      account,
      confirmationCode: '4711',
    },
  },
  '/payment/promo-plan/promo-plan-details': {
    plan: {
      balanceForwardAmount: 45000,
      expirationDate: '2027-09-01',
      originalPurchaseAmount: 60000,
      originalPurchaseDate: '2026-09-01',
      planAccountType: 6,
      planDescription: '12 months',
      totalAccruedInterest: 1250,
    },
  },
  ...Object.fromEntries(
    topicPaths.map(path => [path, { topic: { questionTitle: 'Biometrics', questionList: [question] } }]),
  ),
  '/settings/faq-ask-help/faqs-detail': { faq: question },
  '/settings/policy-detail': { policyTextKey: 'eula' },
  '/settings/privacy-policies-terms/policy-detail': { policyTextKey: 'eula' },
  '/settings/privacy-policies-terms/web-view': { url: '' },
  '/settings/secure-message-center/message': { threadId: '', messageIds: [unreadMessageId] },
  '/terms-and-conditions/terms-and-conditions-details': { title: 'Privacy Policy', html: '<p>We keep it private.</p>' },
  '/web-view': { url: '' },
};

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
    expect(
      await faultsOn(
        page,
        parts.map(part => `/gallery?part=${part}`),
      ),
    ).toEqual([]);
  });
}

const galleryHeading = (page: Page) => page.getByRole('heading', { name: 'Component gallery' });

async function findPages(page: Page) {
  await galleryHeading(page).waitFor();
  return page.evaluate(() => builtPages());
}

const shareOf = (lane: number, paths: string[]) => paths.filter((_, index) => index % lanes.length === lane);

async function faultsOn(page: Page, paths: string[]): Promise<string[]> {
  await page.evaluate(axe.source);
  const faults: string[] = [];
  for (const path of paths) {
    await page.evaluate(([location, extra]) => router.go(location, extra), [path, extras[path] ?? {}] as const);
    if (!path.includes('part=loader')) await expect(page.getByTestId('animatedLoader')).toHaveCount(0);
    // Not one that peeks in beside the menu.
    if (await page.locator('[data-testid=brokenPage]:not([inert] *)').isVisible())
      faults.push(`${path} needs an extra: give it one here`);
    faults.push(...(await page.evaluate(findFaults)).map(fault => `${path}: ${fault}`));
  }
  return faults;
}

async function findFaults() {
  const { violations } = await (globalThis as unknown as { axe: typeof axe }).axe.run(document, {
    resultTypes: ['violations'],
    // Screen readers get other words than the eye on purpose, such as digits one by one.
    rules: { 'label-content-name-mismatch': { enabled: false } },
  });
  return violations.flatMap(({ id, nodes }) =>
    nodes.map(({ html, failureSummary }) => `${id}, ${html}\n${failureSummary}`),
  );
}
