import { cta, html, pageTexts, text } from '@/content/pageTexts';

export const paymentTermsTexts = pageTexts('billpayTermsConditionsDialog', {
  termsAndConditionBillpayTitle: text(
    'terms-and-condition-billpay-title',
    '{{bankName}} Bill Payment Terms and Conditions',
  ),
  billPayDialogCheckBoxTncText: html(
    'bill-pay-dialog-check-box-tnc-text',
    '<p>I understand and agree to the Bill Payment Terms and Conditions, which includes the <strong>E-Sign and Electronic Communications agreement.</strong></p>',
  ),
  billPayTermsDialogCheckBoxErrorText: text(
    'bill-pay-terms-dialog-check-box-error-text',
    'Oops. You have to check the box saying you agree to the Bill Payment Terms and Conditions.',
  ),
  billpayDialogPrimaryButtonCta: cta('billpay-dialog-primary-button-cta', 'Continue', 'Continue to make a payment'),
  billpayDialogSecondaryButtonCta: cta(
    'billpay-dialog-secondary-button-cta',
    'Email',
    'Email a copy of terms and conditions to your email address on file',
  ),
  billpayDialogTertiaryButtonCta: cta(
    'billpay-dialog-tertiary-button-cta',
    'Print',
    'Print a copy of terms and conditions',
  ),
  billpayAgreementTitleDesc: html('billpay-agreement-title-desc', '<h5>Bill Pay Agreement</h5><p>{{content}}</p>'),
  paymentTermsErrorDialogTitle1: text('payment-terms-error-dialog-title1', 'Error'),
});

export const paymentTermsEmailTexts = pageTexts('billpayPaymentInfoPage', {
  emailSentSuccessMessageText: html(
    'email-sent-success-message-text',
    '<p>An email has been sent to <strong>{{email}}</strong> containing the {{text}}.</p>',
  ),
});

export const agreementAlertTexts = pageTexts('billpayLandingPage', {
  billPayAgreementAlertTitle: text('bill-pay-agreement-alert-title', 'Bill Pay Agreement'),
});
