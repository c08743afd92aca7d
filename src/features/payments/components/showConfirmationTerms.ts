import { showAlertCard } from '@/components/dialogs/showAlertCard';
import { withoutRepetition } from '@/components/frames/HeaderRow';
import { ContentPlaceholders } from '@/content/placeholders/ContentPlaceholders';
import { fillHtml } from '@/content/placeholders/fillValues';
import { SharedDataRepository } from '@/core/account/SharedDataRepository';
import { controllerOf } from '@/core/scopes/useController';
import { LocalStorageService } from '@/core/storage/LocalStorageService';
import { EasternTime } from '@/core/util/dates/EasternTime';
import { formatDate, formatTimeOfDay, timeOfDayText } from '@/core/util/dates/formatDate';
import { formatCurrency } from '@/core/util/formatting/money';
import { cutOffTime } from '../controllers/paymentDays';
import type { PaymentConfirmationDetails } from '../data/oneTimePayment';
import { confirmationTermsTexts as texts } from '../texts/confirmationTexts';

/** Tells what was authorized with a payment, and how to change it. */
export const showConfirmationTerms = (details: PaymentConfirmationDetails) =>
  showAlertCard(
    {
      type: 'bottomSheet',
      title: texts.billpayMiSubHeaderText1,
      message: termsOf(details),
      buttons: [{ answer: 'close', label: texts.billpayPrimaryCloseCta }],
      closeAnswer: 'close',
    },
    { name: 'Bill Pay Confirmation Terms Dialog' },
  );

function termsOf({ payment, account }: PaymentConfirmationDetails): string {
  const capabilities = LocalStorageService.readClientCapabilities();
  const { email = '', accountSettings } = controllerOf(SharedDataRepository).value ?? {};
  const paysBalance = ['statementBalance', 'currentBalance'].includes(payment.type);
  const hasResidualInterest = paysBalance && accountSettings?.isGraceTypeNone && accountSettings.hasTrailingInterest;
  const parts = [
    texts.billPayConfirmationTermsDescription,
    hasResidualInterest ? texts.billPayConfirmationTermsDescriptionResidualInterestCharge : '',
    texts.billPayConfirmationTermsDescription2,
  ];
  const html = withoutRepetition(ContentPlaceholders.fill(parts.join('')), capabilities.clientName);
  return fillHtml(html, {
    // The text has the last point of "p.m." already.
    dueDateTime: timeOfDayText(...cutOffTime()).replace(/\.$/, ''),
    dueDateTimeEnd: formatTimeOfDay(
      capabilities.paymentCutOffHourCollections,
      capabilities.paymentCutOffMinutesCollections,
    ),
    currentDate: formatDate(EasternTime.today(), 'MMM dd, yyyy'),
    accountEndingIn: account.endingIn,
    amount: formatCurrency(payment.amount).replace('$', ''),
    email,
  });
}
