import type { Locator, Page } from '@playwright/test';
import { easternDay } from '../sandbox/easternDay';
import { expect, test } from './test';

const path = '/home/transaction-and-statement';

const rows = (page: Page) => page.getByRole('button', { name: /Select for transaction details/ });
const openFilters = (page: Page) => page.getByTestId('transactionFilterIcon').click();
const showResults = (page: Page) => page.getByTestId('transactionSearchPrimaryButton');

test('a purchase is found by one of its items, and by its amount', async ({ openApp, page }) => {
  await openApp(`${path}?as=jane_roe`);
  await openFilters(page);
  await page.getByTestId('transactionSearchBarKey1').fill('lamp');
  await expect(page.getByText('Table lamp, brass')).toBeVisible();
  await page.getByTestId('transactionSearchMainCloseButton').click();
  await expect(showResults(page)).toBeHidden();

  await openFilters(page);
  await page.getByTestId('transactionSearchBarKey1').fill('lamp');
  await page.getByRole('button', { name: 'Table lamp, brass' }).press('Enter');
  await showResults(page).click();

  await expect(rows(page)).toHaveCount(1);
  await expect(rows(page)).toContainText('HARBOR HOME');
  await page.getByRole('button', { name: 'Search: Table lamp, brass, Remove filter' }).click();
  await expect(rows(page)).toHaveCount(10);

  await openFilters(page);
  await page.getByRole('button', { name: /filter by amount/ }).click();
  await page.getByTestId('searchModalAmountFromField').pressSequentially('1000');
  await page.getByTestId('searchModalAmountToField').pressSequentially('5000');
  await expect(showResults(page)).toHaveText('Show 12 results');
  await showResults(page).click();
  await expect(page.getByRole('button', { name: '$10.00 to $50.00' })).toBeVisible();
  await expect(page.getByTestId('filterBadge')).toHaveText('1');

  // Whoever goes back from the panel wants nothing of what was changed there.
  await openFilters(page);
  await page.getByRole('button', { name: /filter by amount/ }).click();
  await page.getByTestId('searchModalAmountToField').fill('');
  await expect(showResults(page)).toHaveText('Show 38 results');
  await page.goBack();
  await expect(page.getByTestId('filterBadge')).toBeVisible();

  await openFilters(page);
  await page.getByRole('button', { name: /filter by amount/ }).click();
  await page.getByTestId('searchModalAmountToField').fill('');
  await showResults(page).click();
  await expect(page.getByTestId('filterBadge')).toBeHidden();
  await expect(page.getByText('Filtered by')).toBeHidden();
  await expect(rows(page)).toHaveCount(10);
});

test('whoever comes back from a purchase finds the list where it was', async ({ openApp, page }) => {
  await openApp(`${path}?as=jane_roe`);
  for (const count of [20, 30]) {
    await page.getByTestId('transactionLoadMoreButton').click();
    await expect(rows(page)).toHaveCount(count);
  }
  const purchase = rows(page).last();
  await purchase.scrollIntoViewIfNeeded();
  const place = await purchase.boundingBox();
  await purchase.click();
  await expect(page.getByTestId('transactionDisclosureText')).toBeVisible();
  await page.goBack();
  await expect(purchase).toBeVisible();
  expect(await purchase.boundingBox()).toEqual(place);
});

for (const timezoneId of ['Pacific/Honolulu', 'Asia/Kolkata']) {
  test.describe(`with the phone set to ${timezoneId}`, () => {
    test.use({ timezoneId });

    test('this year begins with the purchase of 1 January, and all days are those of the bank', async ({
      openApp,
      page,
    }) => {
      const today = easternDay(0);
      const newYear = `01/01/${today.slice(0, 4)}`;
      await openApp(`${path}?as=jane_roe`);
      // Bought yesterday evening in New York.
      await expect(rows(page).first()).toContainText(asShown(easternDay(-1)));

      await openFilters(page);
      await page.getByRole('button', { name: /filter by date/ }).click();
      await page.getByRole('switch', { name: 'Year-to-date' }).click();
      await expect(page.getByText('Year-to-date (YTD) is selected')).toBeVisible();
      await showResults(page).click();
      await expect(page.getByText(`${newYear} - ${asShown(today)}`)).toBeVisible();

      // In the first days of a year all of its purchases fit on the first page.
      const more = page.getByRole('button', { name: 'Load more' });
      await expect(async () => {
        if (await more.isVisible()) await more.click();
        await page.mouse.wheel(0, 100_000);
        expect(await lowest(rows(page))).toContain(newYear);
      }).toPass();
    });
  });
}

/** Rows that were scrolled away are used again, so their order in the page says nothing. */
const lowest = (rows: Locator) =>
  rows.evaluateAll(elements => {
    const top = (element: Element) => element.getBoundingClientRect().top;
    return elements.sort((a, b) => top(b) - top(a))[0].textContent;
  });

/** "2027-03-01" as "03/01/2027". */
const asShown = (day: string) => day.replace(/(\d+)-(\d+)-(\d+)/, '$2/$3/$1');
