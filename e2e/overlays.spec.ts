import type { Router } from '../src/navigation/Router';
import { signIn, usernameField } from './pages';
import { expect, test } from './test';

declare const router: Router;

test.describe('while sheets and pages move', () => {
  test.use({ contextOptions: { reducedMotion: 'no-preference' } });

  test('a dialog keeps the page out of reach until it is answered or left by back', async ({ openApp, page }) => {
    await openApp('/gallery?part=dialogs');
    const button = (name: string) => page.getByRole('button', { name, exact: true });

    await button('Confirm sheet').click();
    await expect(button('Confirm sheet')).toBeHidden();
    for (const name of ['Close', 'Yes, remove it']) {
      await page.keyboard.press('Tab');
      await expect(button(name)).toBeFocused();
    }
    await button('Yes, remove it').click();
    await expect(page.getByText('Answer: remove')).toBeVisible();

    await button('Confirm sheet').click();
    await page.goBack();
    await expect(page.getByText('Answer: keep')).toBeVisible();
    await expect(page).toHaveURL(/gallery/);

    await button('Bank account').click();
    await page.goBack();
    await expect(button('Save')).toBeVisible();

    await page.evaluate(() => router.go('/gallery'));
    await expect(button('Save')).toBeHidden();
  });

  test('a sheet goes with a tap above it or a swipe down, but not with a short one', async ({ openApp, page }) => {
    await openApp('/gallery?part=dialogs');
    const remove = page.getByRole('button', { name: 'Yes, remove it' });
    const open = async () => {
      await page.getByRole('button', { name: 'Confirm sheet' }).click();
      await expect(page.getByText('Answer: waiting')).toBeVisible();
    };
    const pushDown = async (distance: number) => {
      // Not before it is in its place.
      await remove.click({ trial: true });
      const { x, y } = (await page.getByRole('dialog').getByRole('heading').boundingBox())!;
      await page.mouse.move(x, y);
      await page.mouse.down();
      await page.mouse.move(x, y + distance, { steps: 5 });
      // What is quick is a flick.
      await page.waitForTimeout(300);
      await page.mouse.up();
    };

    await open();
    await pushDown(40);
    // A thumb that scrolls may be beside the text.
    await page.mouse.click(12, (await remove.boundingBox())!.y);
    await remove.click({ trial: true });
    await pushDown(150);
    await expect(page.getByText('Answer: keep')).toBeVisible();

    await open();
    await remove.click({ trial: true });
    await page.mouse.click(180, 300);
    await expect(page.getByText('Answer: keep')).toBeVisible();
  });

  test('who taps twice to stay in the app does not meet the page below', async ({ openApp, page }) => {
    await openApp('/settings/card-design?as=jane_roe');
    await page.getByTestId('cardDesignContinueButtonKey').click();
    const stay = page.getByText('Stay on page');
    await stay.click();
    await page.mouse.down();
    await page.mouse.up();
    await expect(stay).toHaveCount(0);
    await expect(page).toHaveURL(/card-design/);
  });

  test('escape closes what lies on top, and the browser’s tab has the name of the page', async ({ openApp, page }) => {
    const button = (name: string | RegExp) => page.getByRole('button', { name });
    const accounts = page.getByRole('radiogroup', { name: 'Kind of account' });
    await openApp('/gallery?as=nobody');
    await page.getByRole('link', { name: 'dialogs' }).click();
    await expect(page).toHaveTitle('Dialogs');

    await button('Bank account').click();
    await button(/Kind of account/).click();
    await expect(accounts).toBeVisible();
    await page.keyboard.press('Escape');
    await expect(accounts).toBeHidden();
    await button('Close').click();

    await button('Confirm sheet').click();
    await button('Yes, remove it').waitFor();
    await page.keyboard.press('Escape');
    await expect(page.getByText('Answer: keep')).toBeVisible();
    await page.keyboard.press('Escape');
    await expect(page).toHaveTitle('Component gallery');
  });
});

test('for people who want less motion the error of a refused sign-in is there at once', async ({ openApp, page }) => {
  await page.clock.install();
  await openApp('/?as=nobody');
  await usernameField(page).waitFor();
  // Whatever moves stands still from now on.
  await page.clock.pauseAt((await page.evaluate(() => Date.now())) + 2000);
  await signIn(page, 'jane_roe', 'wrong');

  const error = page.getByTestId('customErrorDialogTitle');
  await error.waitFor();
  const opacities = await error.evaluate(title => {
    const around: string[] = [];
    for (let view: Element | null = title; view; view = view.parentElement) around.push(getComputedStyle(view).opacity);
    return around;
  });
  expect(new Set(opacities)).toEqual(new Set(['1']));
});
