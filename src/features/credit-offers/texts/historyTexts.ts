/*
 * Declares the wording for the list of past balance transfers and for the details of a single one.
 * The two groups belong to different content pages, and the list shares its page name with the
 * tile texts in balanceTransferTexts.
 */
import { html, pageTexts, text } from '@/content/pageTexts';

/**
 * `outcomeUnknown` sends people to the history before they retry, because a transfer without a
 * known result may already have gone through.
 */
export const historyTexts = pageTexts('balanceTransferHome', {
  title: text('transfer-balance-history-title', 'Balance Transfer Status & History'),
  empty: text('transfer-balance-no-history', 'Oops. We don’t have any recent history to display.'),
  outcomeUnknown: text(
    'transfer-balance-outcome-unknown',
    'We don’t know yet whether your transfer was submitted. Please check your balance transfer history before you try again.',
  ),
});

/**
 * Mostly labels without values. `howToCancel` is the exception: it is HTML and needs both phone
 * numbers filled in.
 */
export const historyDetailTexts = pageTexts('balanceTransferHistory', {
  title: text('transfer-balance-history-detail-title', 'Balance Transfer'),
  date: text('balance-transfer-history-date', 'Date'),
  amount: text('balance-transfer-history-transfer-amount', 'Transfer Amount'),
  fee: text('transfer-fee', 'Transfer Fee'),
  total: text('balance-transfer-history-transfer-total', 'Transfer Total'),
  bankName: text('balance-transfer-history-financial-institution', 'Financial institution'),
  rate: text('balance-transfer-history-promo-apr', 'Promotional APR'),
  balanceTransferFee: text('balance-transfer-history-transfer-fee', 'Balance transfer fee'),
  duration: text('balance-transfer-history-offer-duration', 'Offer duration'),
  months: text('bt-months', 'Months'),
  howToCancel: html(
    'balance-transfer-history-cancel-guideline',
    '<p>[To cancel this transaction, please contact {{clientCsPhone}} (TDD/TTY:&nbsp;{{bankPhoneTddTty}}) by 11:59 p.m. ET on the day you initiated the transfer.]</p>',
  ),
});
