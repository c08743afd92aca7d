import type { Router } from '../src/navigation/Router';
import { heading, tap } from './pages';
import type { Sandbox } from './test';
import { expect, test, untilAnswered } from './test';

declare const router: Router;

const native = (sandbox: Sandbox) => async () => {
  const calls = await sandbox.received();
  return calls.flatMap(({ path }) => /native\.(raise|restore)Brightness/.exec(path)?.[1] ?? []);
};

test('rewards below the minimum say what is missing, and each reward tells how it came about', async ({
  openApp,
  page,
}) => {
  await openApp('/home?as=ana_diaz');
  await tap(page.getByTestId('currentRewardButton'));
  await expect(page.getByTestId('cardWidget')).toContainText('$3.75');
  await expect(page.getByTestId('cardWidget')).toContainText(
    "You're almost there! The minimum amount to redeem is $5.00.",
  );

  await openApp('/rewards?as=jane_roe');
  await tap(page.getByRole('button', { name: 'Review your rewards activity' }));
  await expect(heading(page, 'Recent Rewards Activity')).toBeVisible();
  await page.getByRole('button', { name: /^Drop Down/ }).click();
  await page.getByText('Sort by Dollars - High to Low').click();
  await page.getByRole('button', { name: '$124.68 Purchase, +$2.49' }).click();
  await expect(page.getByText('Base: 2% back $2.49 (no expiration date)')).toBeVisible();
  await page.goBack();
  await expect(heading(page, 'Recent Rewards Activity')).toBeVisible();
});

test('who hears the way to extra points is told how many purchases they have made', async ({ openApp, page }) => {
  await openApp('/rewards?as=eva_moss&brand=tesselrewards');
  await expect(page.getByText('once you reach 20 purchases in a billing cycle.')).toBeVisible();
  await expect(page.getByRole('progressbar', { name: 'You made 5 purchases this billing cycle' })).toBeVisible();
});

test('a certificate shows bar code, number and PIN on a bright screen, however it closes', async ({
  openApp,
  page,
  sandbox,
}) => {
  await openApp('/rewards?as=jane_roe&brand=harborhome');
  await expect(page.getByText('Displaying 2 of 3 certificates')).toBeVisible();
  const counted = { rewards_certificates_number_of_certificates_available: '3' };
  await expect
    .poll(() => sandbox.received('/__sandbox/native/analytics.trackState'))
    .toContainEqual(expect.objectContaining({ body: ['Rewards', expect.objectContaining(counted)] }));

  const certificate = page.getByTestId('certificateDialog');
  const open = () => tap(page.getByTestId('certificateItemWidgetButton_0'));
  await open();
  await expect(certificate).toContainText('601100394417');
  await expect(certificate).toContainText('2750');
  // Recordings of the session must not show it.
  await expect(certificate.getByTestId('replayMask').getByTestId('certificateBarCode')).toBeVisible();
  await expect.poll(native(sandbox)).toEqual(['raise']);
  await page.getByTestId('certificateCloseButton').click();
  await expect.poll(native(sandbox)).toEqual(['raise', 'restore']);

  await open();
  await expect(certificate).toBeVisible();
  await page.evaluate(() => router.go('/home'));
  await expect(certificate).toHaveCount(0);
  await expect.poll(native(sandbox)).toEqual(['raise', 'restore', 'raise', 'restore']);
});

test('certificates that could not be loaded are not missing', async ({ openApp, page, sandbox }) => {
  await sandbox.answer({ path: '/api/ac/v1/rewards/certificates', status: 500, times: 1 });
  await openApp('/rewards?as=jane_roe&brand=harborhome');
  const certificates = page.getByTestId('currentRewardsContainer');
  await expect(certificates.getByRole('alert')).toBeVisible();
  await expect(page.getByText('No available certificates')).toHaveCount(0);

  await certificates.getByRole('button', { name: 'Try again' }).click();
  await expect(page.getByText('Displaying 2 of 3 certificates')).toBeVisible();

  // The till needs the bar code: without it nothing opens.
  const barCode = '/api/ac/v1/rewards/certificates/601100394417/barcode';
  await sandbox.answer({ path: barCode, status: 500, times: 1 });
  await tap(page.getByTestId('certificateItemWidgetButton_0'));
  await expect(page.getByText('Unable to load certificate')).toBeVisible();
  await expect(page.getByTestId('certificateDialog')).toHaveCount(0);
});

test('certificates of the past come six at a time, in the order that people choose', async ({ openApp, page }) => {
  await openApp('/rewards?as=jane_roe&brand=harborhome');
  await tap(page.getByTestId('recentRewardsCertificateHistory'));
  await expect(heading(page, 'Certificate History')).toBeVisible();
  const amounts = page.getByText(/^\$\d+\.00$/).filter({ visible: true });
  await expect(amounts).toHaveCount(6);
  await tap(page.getByRole('button', { name: 'Load More' }));
  await expect(amounts).toHaveCount(7);
  await page.getByRole('button', { name: /^Drop Down/ }).click();
  await page.getByText('Sort by Dollars - High to Low').click();
  await expect(amounts).toHaveText(['$25.00', '$25.00', '$10.00', '$10.00', '$10.00', '$5.00', '$5.00']);
});

test('rewards that the bank could not tell can be redeemed as soon as it can', async ({ openApp, page, sandbox }) => {
  await sandbox.answer(
    { path: '/api/ac/v1/account/summary', body: { rewardsCallStatus: false }, times: 1 },
    { path: '/api/ac/v1/rewards/transactions', status: 500 },
  );
  await openApp('/home?as=jane_roe');
  await page.getByTestId('bottomNavigationRewardsButton').click();
  await expect(page.getByText('Your rewards may not be up to date')).toBeVisible();
  await untilAnswered(page);

  await sandbox.answer({ path: '/api/ac/v1/rewards/transactions' });
  await tap(page.getByTestId('cardWidget').getByRole('button', { name: 'Try again' }));
  await untilAnswered(page);
  await tap(page.getByTestId('redeemRewardButton'));
  await expect(heading(page, 'Redeem Your Cash Back')).toBeVisible();
});
