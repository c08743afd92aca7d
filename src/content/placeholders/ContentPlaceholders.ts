import { CurrentBrand } from '@/core/brand/CurrentBrand';
import { EnvironmentEndpoints } from '@/core/environment/EnvironmentEndpoints';
import type { AccountSettings } from '@/core/models/AccountSettings';
import type { AccountSummaryModel } from '@/core/models/AccountSummaryModel';
import { LocalStorageService } from '@/core/storage/LocalStorageService';
import { formatShortDate, formatTimeOfDay } from '@/core/util/dates/formatDate';
import { escapeHtml, stripHtml } from '@/core/util/formatting/html';
import { clientVariables } from '../clientVariables';
import { customerCareAnchor, telAnchor } from './contactLinks';
import { fillHtml, fillText } from './fillValues';

interface AccountValues {
  accountSettings?: AccountSettings;
  accountSummary?: AccountSummaryModel;
  /** A count, a heading or an address, which the text shows in brackets. */
  bracketedText?: string;
  /** For the phone number in the middle of a sentence, which the bank supplies as a paragraph. */
  stripPhoneParagraphs?: boolean;
}

/** How values are written into a kind of text. */
interface Writing {
  value(text: string): string;
  phone(number: string): string;
  html(html: string): string;
}
const asTheyAre = (text: string) => text;
const inHtml: Writing = { value: escapeHtml, phone: telAnchor, html: asTheyAre };
const inPlainText: Writing = { value: asTheyAre, phone: asTheyAre, html: html => stripHtml(html).trim() };

/** Fills in what the bank's texts leave open about the brand and the account. */
export const ContentPlaceholders = {
  /** For HTML texts; phone numbers become links. */
  fill: (html: string, account: AccountValues = {}) => fillAll(html, inHtml, account),

  fillPlainText: (text: string, account: AccountValues = {}) => fillAll(text, inPlainText, account),
};

/** Fills in the HTML texts of alerts, profile, card services and recovery, which leave the rest to their pages. */
export const ClientTextPlaceholders = {
  fill: (html: string) =>
    fillText(fillLinks(html), {
      ...brandValues({ ...inHtml, phone: customerCareAnchor }),
      rewardType: escapeHtml(`reward ${rewardCurrency()}`),
    }),
};

function fillAll(text: string, writing: Writing, account: AccountValues): string {
  const variables = clientVariables();
  const brand = brandValues(writing);
  const bracketed = account.bracketedText ? `(${writing.value(account.bracketedText)})` : '';
  // The built-in variables do not have it, and "call us at" needs a number.
  const phoneHtml = variables.clientCsPhoneHtml ?? brand.clientCsPhone;
  return fillText(fillLinks(text), {
    ...brand,
    clientCardName: brand.cardName,
    paymentCutOffTime: brand.dueTime,
    clientCsAddress: writing.value(variables.clientCsAddress ?? ''),
    clientCsCityStateZip: writing.value(variables.clientCsCityStateZip ?? ''),
    clientCsPhoneHtml: writing.html(account.stripPhoneParagraphs ? phoneHtml.replace(/<\/?p>/g, '') : phoneHtml),
    rewardType: writing.value(`Reward ${rewardCurrency()}`),
    contentHeader: bracketed,
    promoPlansCount: bracketed,
    nextBillingDate: formatShortDate(account.accountSummary?.payment.nextCycleDate),
    estimate_delivery: writing.value(deliveryDays(account.accountSettings)),
  });
}

function brandValues({ value, phone }: Writing) {
  const capabilities = LocalStorageService.readClientCapabilities();
  const { clientCsPhone, bankPhoneTddTty, bankName } = clientVariables();
  return {
    clientCsPhone: clientCsPhone ? phone(clientCsPhone) : '',
    bankPhoneTddTty: bankPhoneTddTty ? phone(bankPhoneTddTty) : '',
    clientName: value(capabilities.clientName),
    cardName: value(capabilities.clientCardName),
    dueTime: formatTimeOfDay(capabilities.paymentCutOffHour, capabilities.paymentCutOffMinutes),
    dueTimeEnd: formatTimeOfDay(
      capabilities.paymentCutOffHourCollections,
      capabilities.paymentCutOffMinutesCollections,
    ),
    cardHolder: '',
    bankName: value(bankName ?? ''),
  };
}

const rewardCurrency = () => clientVariables().rewardsInfoRewardProgramCurrencyPluralLowerCase ?? '';

/**
 * Links name numbers and addresses without braces: "tel:/clientCsPhone" or "/clientCsPhone.html", "https://%baseUrl%/…".
 * A number that is shown as a link's text stays a plain one there, for a link cannot hold another.
 */
function fillLinks(html: string): string {
  const { clientCsPhone, bankPhoneTddTty } = clientVariables();
  const numbers = { clientCsPhone: clientCsPhone ?? '', bankPhoneTddTty: bankPhoneTddTty ?? '' };
  return html
    .replace(/<a\b.*?<\/a>/gis, link => fillHtml(link, numbers))
    .replace(
      /(?:tel:)?\/(clientCsPhone|bankPhoneTddTty)(?:\.html)?/g,
      (_, name: keyof typeof numbers) => `tel:${numbers[name]}`,
    )
    .replaceAll('%baseUrl%', () => EnvironmentEndpoints.apiHost)
    .replaceAll('%clientName%', () => CurrentBrand.publicSiteName);
}

function deliveryDays(accountSettings?: AccountSettings): string {
  const capabilities = LocalStorageService.readClientCapabilities();
  if (!accountSettings) return '';
  return accountSettings.isUserVIP1
    ? capabilities.estimatedReplacementCardDeliveryDateForVIP1
    : capabilities.estimatedReplacementCardDeliveryDate;
}
