import { AccountSettings } from '@/core/models/AccountSettings';
import { AccountSummaryModel } from '@/core/models/AccountSummaryModel';
import { Box } from '@/core/storage/Box';
import { BoxNames } from '@/core/storage/BoxNames';
import { LocalStorageService } from '@/core/storage/LocalStorageService';
import { clientVariablesKey } from '../clientVariables';
import { ClientTextPlaceholders, ContentPlaceholders } from './ContentPlaceholders';
import { mailtoAnchor } from './contactLinks';
import { fillHtml, fillText } from './fillValues';

beforeEach(() => {
  LocalStorageService.saveClientProperties({ clientName: 'Harbor & Home', clientCardName: 'Harbor Card' });
  const item = {
    clientCsPhone: '800-1',
    bankPhoneTddTty: '800-2',
    bankName: 'Bank $& Trust',
    clientCsPhoneHtml: { html: '<p><b>800-1</b></p>' },
    rewardsInfoRewardProgramCurrencyPluralLowerCase: 'dollars',
  };
  const stored = { data: { clientVariableByPath: { item } } };
  Box.open(BoxNames.clientContentBoxName()).set(clientVariablesKey, stored);
});

it('fills every occurrence and leaves what it has no value for', () => {
  const values = { name: '$& {{age}}', age: 7, 'email address': '<b>' };

  expect(fillText('{{name}}, {{name}}: {{age}} {{constructor}} {{email address}}', values)).toBe(
    '$& {{age}}, $& {{age}}: 7 {{constructor}} <b>',
  );
  expect(fillHtml('<i>{{email address}}</i>', values)).toBe('<i>&lt;b&gt;</i>');
});

const call = (phone: string) => `<a title="Call ${phone}" href="tel:${phone}">${phone}</a>`;

it.each([
  ['{{clientCsPhone}} or {{clientCsPhone}}', `${call('800-1')} or ${call('800-1')}`],
  ['{{clientName}}: {{cardName}}, {{clientCardName}}', 'Harbor &amp; Home: Harbor Card, Harbor Card'],
  ['{{bankName}}', 'Bank $&amp; Trust'],
  ['{{dueTime}} {{paymentCutOffTime}} {{dueTimeEnd}}', '5:00 p.m. ET 5:00 p.m. ET 11:59 p.m. ET'],
  ['Your {{rewardType}}{{cardHolder}}', 'Your Reward dollars'],
  ['{{clientCsPhoneHtml}}', '<p><b>800-1</b></p>'],
  ['{{contentHeader}}{{nextBillingDate}}{{estimate_delivery}}{{clientCsAddress}}', ''],
  ['<a href="tel:/bankPhoneTddTty">{{bankPhoneTddTty}}</a>', '<a href="tel:800-2">800-2</a>'],
  ['<a href="/clientCsPhone.html">Call {{clientCsPhone}}</a>', '<a href="tel:800-1">Call 800-1</a>'],
  ['https://%baseUrl%/ac/%clientName%/home', 'https://localhost:4010/ac/tesselcashback/home'],
  ['{{type}} and no more', '{{type}} and no more'],
])('fills the HTML text %s', (html, filled) => {
  expect(ContentPlaceholders.fill(html)).toBe(filled);
});

it('fills in what belongs to the account', () => {
  const account = {
    accountSettings: AccountSettings.decode({ isUserVIP1: true }),
    accountSummary: AccountSummaryModel.decode({ payment: { nextCycleDate: '2024-06-15' } }),
    bracketedText: 'o<x@y.example',
    stripPhoneParagraphs: true,
  };

  expect(ContentPlaceholders.fill('{{estimate_delivery}} {{nextBillingDate}} {{promoPlansCount}}', account)).toBe(
    '2-3 06/15/24 (o&lt;x@y.example)',
  );
  expect(ContentPlaceholders.fill('at {{clientCsPhoneHtml}}', account)).toBe('at <b>800-1</b>');
});

it('writes no markup into plain texts', () => {
  expect(ContentPlaceholders.fillPlainText('{{clientName}} {{clientCsPhone}} {{clientCsPhoneHtml}}')).toBe(
    'Harbor & Home 800-1 800-1',
  );
});

it('links the numbers of short texts to customer care and leaves the rest to their pages', () => {
  expect(ClientTextPlaceholders.fill('{{clientCsPhone}} {{rewardType}} {{contentHeader}}')).toBe(
    '<a title="Call Customer Care" href="tel:800-1">800-1</a> reward dollars {{contentHeader}}',
  );
});

it('shows an address with markup in it as it was typed', () => {
  expect(mailtoAnchor('"><script>@y')).not.toContain('<script>');
});
