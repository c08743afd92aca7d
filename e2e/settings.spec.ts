import type { Page } from '@playwright/test';
import type { Router } from '../src/navigation/Router';
import { heading, home, signIn } from './pages';
import { expect, test, untilAnswered } from './test';

declare const router: Router;

const row = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const back = (page: Page) => page.getByRole('button', { name: 'Return to previous screen' });

/** Taps a row that the brand's words name. They come a little after the home, and change no page that is still open. */
async function openWithNewWords(page: Page, path: string, name: string) {
  await expect(home(page)).toBeVisible();
  await expect(async () => {
    for (const next of ['/settings', '/home', path]) await page.evaluate(location => router.go(location), next);
    await row(page, name).click({ timeout: 1000 });
  }).toPass();
}

test('the menu offers what the account has, and stands as it was left', async ({ openApp, page }) => {
  await page.setViewportSize({ width: 320, height: 568 });
  await openApp('/settings?as=jane_roe');
  await expect(heading(page, 'Welcome, Jane')).toBeVisible();
  await expect(page.getByText(/^Last login: /)).toBeVisible();
  await expect(row(page, 'Promotional plans')).toBeAttached();
  // What comes late moves the rows.
  await untilAnswered(page);

  const faqs = row(page, 'FAQs');
  await row(page, 'Sign out').scrollIntoViewIfNeeded();
  const place = await faqs.boundingBox();
  await faqs.click();
  await back(page).click();
  await expect(faqs).toHaveCount(1);
  expect(await faqs.boundingBox()).toEqual(place);

  await row(page, 'Sign out').click();
  await expect(heading(page, 'Hello')).toBeVisible();
  await openApp('/settings?as=omar_lee');
  await expect(heading(page, 'Welcome, Omar')).toBeVisible();
  await expect(row(page, 'Promotional plans')).toHaveCount(0);
});

test('the links of an answer lead to their pages, and back to the open answer', async ({ openApp, page }) => {
  await openApp('/settings/faq-ask-help?as=jane_roe');
  await row(page, 'Payments (12)').click();
  await row(page, 'How do I add or change a bank account?').click();
  const link = page.getByRole('link', { name: 'payment info' });
  await link.click();
  await expect(page).toHaveURL(/\/payment\/payment-info/);
  await page.goBack();
  await expect(link).toBeVisible();

  await back(page).last().click();
  await row(page, 'Account (5)').click();
  await row(page, 'How do I change my name, address, phone number or email address?').click();
  await page.getByRole('link', { name: 'your profile' }).click();
  await expect(page).toHaveURL(/\/settings\/profile/);
});

test('each legal text is the one that its row names, whatever the bank calls that', async ({
  openApp,
  page,
  sandbox,
}) => {
  await sandbox.changeContent('brand_specific_policies_and_terms_content', {
    texts: { 'policy-and-terms-eula-heading-1': 'Rules of the app' },
  });
  await openApp('/?as=nobody');
  await page.getByTestId('loginTermOnTap').click();
  await expect(page.getByRole('list', { name: 'List of 4 items' })).toBeVisible();
  await page.getByTestId('financialPrivacyPolicyTitle').click();
  const notice = page.frameLocator('iframe').getByRole('heading');
  await expect(notice).toHaveText('Financial privacy notice');
  await expect(page.frameLocator('iframe').getByText('Tessel Cashback Credit Card')).toBeVisible();
  await page.getByTestId('webViewBackButtonKey').click();
  await page.getByTestId('tncMainKey').click();

  await signIn(page, 'jane_roe');
  await openWithNewWords(page, '/settings/privacy-policies-terms', 'Rules of the app');
  await expect(heading(page, 'Rules of the app')).toBeVisible();
  await expect(page.getByText('1. What this Agreement covers')).toBeVisible();
});

test('the introduction plays for those who ask what is new, and leaves them signed in', async ({
  openApp,
  page,
  sandbox,
}) => {
  const questionList = [{ contentTitle: 'What’s new', contentHeader: 'App' }];
  await sandbox.changeContent('helpFaqs', { faq: { faqsContent: { questionTitle: 'Top FAQs', questionList } } });
  await openApp('/?as=nobody');
  await signIn(page, 'jane_roe');
  await openWithNewWords(page, '/settings/faq-ask-help', 'What’s new (App)');
  const next = row(page, 'Next');
  for (let slide = 1; slide < 4; slide += 1) await next.click();
  await row(page, 'Get started').click();
  await expect(heading(page, 'FAQs')).toBeVisible();
  await back(page).click();

  await sandbox.answer({ path: '/robots.txt', status: 0 });
  await row(page, 'Give feedback').click();
  await expect(page.getByRole('dialog', { name: 'Oops. There was a problem.' })).toBeVisible();
});
