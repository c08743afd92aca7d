import { automaticPaymentAgreement } from '@/content/legal/documents/automaticPaymentAgreement';
import { cta, html, pageTexts, spokenText, text } from '@/content/pageTexts';

/** The page for the bank account, the day and the agreement. */
export const autoPaySourceTexts = pageTexts('secureHomePage', {
  youSelected: text('auto-pay-source-you-selected-text', 'YOU SELECTED'),
  account: text('auto-pay-source-payfrom-text', 'Checking account'),
  openAccounts: spokenText('auto-pay-payment-source-dropdown', 'Open checking account dropdown'),
  addAccount: text('auto-pay-source-text', 'Add new checking account', 'Select to add a new payment source'),
  beginDate: html('auto-pay-billing-cycle-html-text', '<p> Autopay begins on {{beginDate}}</p>'),
  agreement: html(
    'auto-pay-source-html-text',
    '<div style="text-align: left;">I understand and agree to the <a href="/setupAutomaticPayment" title="Select to agree to the Automatic Payments Agreement" style="text-decoration: none;">Automatic Payments Agreement</a></div>',
  ),
  agreementError: text(
    'auto-pay-source-agreement-error-text',
    'Oops. You have to check the box saying you agree to the Automatic Payment Terms and Conditions.',
  ),
  submit: cta('auto-pay-source-submit-cta', 'Submit', 'Select to submit automatic payment selections'),
  cancel: cta('auto-pay-source-cancel-cta', 'Cancel', 'Cancel and leave automatic payments page'),
  cancelTitle: text('auto-pay-cancel-alert-title', 'Cancel automatic payments set up'),
  cancelMessage: text('auto-pay-cancel-alert-message', 'Are you sure you want to cancel setup of automatic payments?'),
});

export const agreementTexts = pageTexts('setupAutomaticPaymentsMainPage', {
  authorization: text(
    'auto-pay-source-auto-pay-select-agreement-text',
    'By selecting “I understand and agree”, and hitting “submit,” I am authorizing {{bankName}} to make a repeating debit from my account on the date specified.',
  ),
  title: text('auto-pay-agreement-title', 'Automatic payment agreement'),
  agreement: html(
    'auto-pay-agreement-description1',
    automaticPaymentAgreement({ day: '{{currentDate}}', endingIn: '{{accountNumber}}' }),
  ),
});

export const autoPayEmailTexts = pageTexts('secureHomePage', {
  email: cta('auto-pay-agreement-CTA', 'Email'),
  spokenEmail: text('setup-automatic-payments-agreement-dialog', 'Email terms and conditions'),
  sentTitle: text('auto-pay-alert-title', 'Automatic payments agreement'),
});

export const agreementCloseTexts = pageTexts('autoPayConfirmationPage', {
  close: spokenText('autopay-agreement-bottom-dialog-close-action-accessibility', 'Close'),
});

export const agreementSentTexts = pageTexts('billpayPaymentInfoPage', {
  message: html(
    'auto-pay-email-sent-success-message',
    '<p>An email has been sent to <strong>{{email}}</strong> containing the automatic payment agreement.</p>',
  ),
});
