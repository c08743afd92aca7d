import { cta, html, pageTexts, spokenImage, text } from '@/content/pageTexts';

/** The page that says that autopay is set up, or changed. */
export const autoPayConfirmationTexts = pageTexts('autoPayConfirmationPage', {
  title: text('autopay-confirmation-title', 'EXCELLENT'),
  subtitle: text(
    'autopay-confirmation-subtitle',
    'Your account balance should update within 2 business days from your scheduled payment date.',
  ),
  startDate: html('autopay-confirmation-dynamic-date-1', '<p>(Starts on {{paymentDueDate}})</p>'),
  minimumPaymentDesc: html(
    'secure-home-auto-pay-min-html-desc',
    '<p>This is the minimum you can pay to avoid late fees.</p>',
  ),
  statementBalanceDesc: html(
    'secure-home-auto-pay-my-balance-html-desc',
    '<p>Your statement balance offers a snapshot of all the expenses and payments made to your account during your last billing cycle.</p>',
  ),
  otherAmountDesc: html(
    'secure-home-auto-pay-other-html-desc',
    '<p>If the amount you choose is less than the minimum payment, your payment will increase to meet it.</p>',
  ),
});

export const autoPayDoneTexts = pageTexts('secureHomePage', {
  thingsToKnow: html(
    'auto-pay-things-you-should-know-desc-text',
    '<p><b>Things you should know</b></p><p>&nbsp;</p><p>This is a confirmation of your authorization for autopay on {{currentDate}} to {{bankName}} via an internet connection for an ACH or electronic debit from your bank account ending in {{endingIn}} to your {{clientName}} {{cardName}}. We have emailed a summary to {{userEmailId}}.</p><p>&nbsp;</p><p>An autopay reminder email will be sent to {{userEmailId}} each month, 10 days before your autopay is processed. Is that address not right? <a href="/EditYourProfile.html" title="Edit your profile">Edit your profile</a>. To be sure that our emails reach you, add our no-reply address to your address book.</p><p>&nbsp;</p><p><b>If you make a one-time payment</b></p><p>&nbsp;</p><p>We may reduce your next autopay by your one-time payment amount.</p><p>&nbsp;</p><p><b>Editing or canceling autopay</b></p><p>&nbsp;</p><p>Automatic payments can be edited or deleted until they are processed at 5:00 p.m. Eastern Time (ET) on the scheduled date. Go to the <a href="/PaymentInfo.html" title="Payments page">Payments page</a>, or call {{clientCsPhone}} (TDD/TTY: {{bankPhoneTddTty}}).</p>',
  ),
  done: cta('auto-pay-confirm-done-cta', 'Done', 'Select to complete automatic payments'),
  paymentDateHelp: spokenImage('fma-help-icon-auto-pay-confirmation', 'Select to learn more about the payment date'),
});

export const autoPayDoneTipTexts = pageTexts('setupAutomaticPaymentsMainPage', {
  message: text('auto-pay-confirmation-tool-tip-description', 'This is your payment due day every month.'),
});
