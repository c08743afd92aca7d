import { readFileSync } from 'node:fs';
import type { Page } from '@playwright/test';
import { heading } from './pages';
import { expect, type Sandbox, test } from './test';

const center = '/settings/secure-message-center';
const row = (page: Page, name: string | RegExp) => page.getByTestId('smcMessageItem').filter({ hasText: name });

test('a message is read with its papers, answered, and no longer bold in the list', async ({ openApp, page }) => {
  const subject = row(page, 'Transaction refunds').getByText('Transaction refunds');
  const tab = page.getByTestId('bottomNavigationMoreButton');
  await openApp(`${center}?as=jane_roe`);
  await expect(subject).toHaveCSS('font-weight', '700');
  await expect(tab).toHaveAccessibleName(/You have 1 secure messages/);
  await subject.click();

  await page.getByText('refund.pdf').click();
  await page.getByRole('button', { name: 'How refunds work' }).click();
  await page.getByRole('dialog', { name: 'Page 2' }).getByRole('button', { name: 'Return to previous screen' }).click();
  await page.getByTestId('iconDialogHeaderKey').click();
  await page.getByText('receipt.PNG').click();
  const picture = page.getByRole('dialog').getByRole('img', { name: 'Review attachment' });
  await expect.poll(() => picture.evaluate((image: HTMLImageElement) => image.naturalWidth)).toBe(480);
  await page.getByTestId('iconDialogHeaderKey').click();

  await expect(tab).not.toHaveAccessibleName(/secure messages/);

  await page.getByRole('button', { name: 'Reply to message' }).click();
  await page.getByTestId('smcDetailTextField').fill('Thank you, Maria!');
  await page.getByTestId('smcContinueReplyButton').click();
  await page.getByRole('button', { name: 'Close the message sent dialog' }).click();
  await expect(subject).toHaveCSS('font-weight', '400');
  await expect(row(page, 'Transaction refunds')).toContainText('From: You');
});

test('documents and links of a message lead where they should', async ({ openApp, page }) => {
  await openApp(`${center}?as=jane_roe`);
  await row(page, 'Account responsibility').click();
  await page.getByText('View your agreement').click();
  await expect(page.getByRole('dialog').getByRole('img', { name: 'Cardholder agreement' })).toBeVisible();
  await page.getByTestId('iconDialogHeaderKey').click();

  await page.getByRole('link', { name: 'answers to what people ask most' }).click();
  await expect(heading(page, 'FAQs')).toBeVisible();
});

test('two conversations are deleted together, the others stay', async ({ openApp, page }) => {
  await openApp(`${center}?as=jane_roe`);
  await page.getByText('Select', { exact: true }).click();
  await page.getByRole('checkbox', { name: /Account responsibility/ }).click();
  await page.getByRole('checkbox', { name: /additional cards/ }).click();
  await page.getByText('Delete (2)').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Delete', exact: true }).click();

  await expect(page.getByText('Your messages have been deleted.')).toBeVisible();
  await expect(row(page, /./)).toHaveCount(1);
  await expect(row(page, 'Transaction refunds')).toBeVisible();
});

test('a failure does not read as a cardholder without messages', async ({ openApp, page, sandbox }) => {
  await sandbox.answer({ path: '/api/ac/v1/smc/messages', status: 500, times: 1 });
  await openApp(`${center}?as=omar_lee`);
  await expect(page.getByText('technical issue')).toBeVisible();
  await page.getByRole('button', { name: 'Try again' }).click();

  await expect(page.getByText("You don't have any conversations. Tap 'New message' to start one.")).toBeVisible();
  await expect(heading(page, 'Secure Message Center')).toBeVisible();
});

const uploadPath = '/api/ac/v1/smc/attachments/scan';
const messagePath = '/api/ac/v1/smc/messages';

const photo = { name: 'Lamp.JPG', mimeType: 'image/jpeg', buffer: readFileSync('sandbox/content/receipt.png') };
const pdf = (name: string, size = 1000) => ({ name, mimeType: 'application/pdf', buffer: Buffer.alloc(size, 'x') });

type File = ReturnType<typeof pdf>;

async function attach(page: Page, file: File, source = 'Documents') {
  const chooser = page.waitForEvent('filechooser');
  await page.getByTestId('fileChooser').click();
  await page.getByRole('dialog').getByText(source, { exact: true }).click();
  await (await chooser).setFiles(file);
}

async function write(page: Page) {
  await page.getByTestId('smcIssuesListDropdownKey').getByRole('button').click();
  await page.getByRole('radio', { name: 'Transaction refunds' }).click();
  await page.getByTestId('smctextField').fill('The lamp is broken.\nPlease look at the photo.');
}

const sentMessages = async (sandbox: Sandbox) =>
  (await sandbox.received(messagePath)).filter(({ method }) => method === 'POST');

const send = (page: Page) => page.getByTestId('onContinueSmcComposeButtons').click();
const sentNotice = (page: Page) => page.getByRole('dialog', { name: 'Your message was sent' });

test('a message arrives with its photo and its document, and is on top of the list', async ({
  openApp,
  page,
  sandbox,
}) => {
  await openApp(`${center}?as=jane_roe`);
  await page.getByTestId('newMessageCTAKey').click();
  await send(page);
  await expect(page.getByText('Subject and message missing')).toBeVisible();

  await write(page);
  await attach(page, photo, 'Gallery');
  await attach(page, pdf('letter.pdf'));
  await expect(page.getByRole('img', { name: 'Lamp.JPG image 1 out of 2' })).toBeVisible();
  await send(page);

  await expect(sentNotice(page)).toContainText('Please allow up to 48 hours for a response.');
  await page.getByRole('button', { name: 'Close the message sent dialog' }).click();
  await expect(row(page, /./).first()).toContainText('From: You');
  expect(await sandbox.received(uploadPath)).toHaveLength(1);
  const [message, ...others] = await sentMessages(sandbox);
  expect(others).toEqual([]);
  expect(message.body).toMatchObject({ attachments: [{ fileName: 'Lamp.JPG' }, { fileName: 'letter.pdf' }] });
});

test('a file that cannot go along is refused at once, and says why', async ({ openApp, page }) => {
  await openApp(`${center}/new-message?as=jane_roe`);
  await attach(page, { ...pdf('notes.txt'), mimeType: 'text/plain' });
  await expect(page.getByText("That kind of file won't work")).toBeVisible();
  await attach(page, pdf('plans.pdf', 5 * 1024 * 1024));
  await expect(page.getByText("We couldn't attach those files")).toBeVisible();
  await attach(page, pdf('letter.pdf'));
  await expect(page.getByText("We couldn't attach those files")).toBeHidden();
  await attach(page, pdf('letter.pdf'));
  await expect(page.getByText('Oops same file attached twice')).toBeVisible();
  await expect(page.getByText('letter.pdf')).toHaveCount(1);
});

test('nothing is lost or sent twice, whatever breaks on the way to the bank', async ({ openApp, page, sandbox }) => {
  await openApp(`${center}?as=jane_roe`);
  await page.getByTestId('newMessageCTAKey').click();
  await write(page);
  await attach(page, pdf('letter.pdf'));
  await sandbox.answer(
    { method: 'POST', path: uploadPath, status: 500, times: 1 },
    { method: 'POST', path: messagePath, status: 500, times: 1 },
  );

  await send(page);
  await expect(page.getByText("We can't add those files")).toBeVisible();
  expect(await sentMessages(sandbox)).toHaveLength(0);

  await send(page);
  await page.getByTestId('customErrorDialogHeader').click();
  await page.getByTestId('smcComposeBackButton').click();
  await page.getByRole('button', { name: 'Continuing entering your new message' }).click();
  await send(page);

  await expect(sentNotice(page)).toBeVisible();
  expect(await sandbox.received(uploadPath)).toHaveLength(2);
  expect(await sentMessages(sandbox)).toHaveLength(2);
});

test('only the infected one of two files stays behind', async ({ openApp, page, sandbox }) => {
  await openApp(`${center}?as=jane_roe`);
  await page.getByTestId('newMessageCTAKey').click();
  await write(page);
  await attach(page, pdf('infected.pdf'));
  await attach(page, pdf('letter.pdf'));
  await send(page);
  await expect(page.getByText('infected.pdf')).toBeHidden();
  await expect(page.getByText('letter.pdf')).toBeVisible();
  await send(page);

  await expect(sentNotice(page)).toBeVisible();
  expect((await sentMessages(sandbox)).at(-1)?.body).toMatchObject({ attachments: [{ fileName: 'letter.pdf' }] });
});
