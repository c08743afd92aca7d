import { heading, tap } from './pages';
import { expect, test } from './test';

test('a card gets its picture on another web site, for those who want to go there', async ({
  context,
  openApp,
  page,
}) => {
  await openApp('/settings?as=jane_roe');
  await page.getByTestId('cardDesignCTA').click();
  const next = page.getByTestId('cardDesignContinueButtonKey');
  const question = page.getByRole('dialog', { name: 'Sure you want to leave?' });

  await next.click();
  await tap(question.getByRole('button').first());
  await expect(question).toHaveCount(0);
  await expect(heading(page, 'Card design')).toBeVisible();

  await next.click();
  const site = context.waitForEvent('page');
  await tap(question.getByTestId('bottomSheetDialogPrimaryButton'));
  await expect(heading(await site, 'Card design')).toBeVisible();
});
