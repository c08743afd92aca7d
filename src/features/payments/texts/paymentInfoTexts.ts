import { cta, pageTexts, spokenImage, text } from '@/content/pageTexts';

export const paymentInfoTexts = pageTexts('billpayPaymentInfoPage', {
  billpayPaymentInfoTitleText: text('billpay-payment-info-title-text', 'Payment Info'),
  billpayPaymentInfoAvailableCreditText: text('billpay-payment-info-available-credit-text', 'Available credit'),
  billpayPaymentInfoPaymentActivityText: text(
    'billpay-payment-info-payment-activity-text',
    'Payment activity',
    'Review payment activity',
  ),
  billpayPaymentInfoPaymentSourceText: text(
    'billpay-payment-info-payment-source-text',
    'Payment source',
    'Manage or add payments sources',
  ),
  billpayPaymentInfoCta: cta('billpay-payment-info-cta', 'Add new payment source'),
  billpayPaymentInfoLimitErrorText: text(
    'billpay-payment-info-limit-error-text',
    'You can have only three accounts, maximum.',
  ),
  billpayPaymentInfoNonEditableErrorText: text(
    'billpay-payment-info-non-editable-error-text',
    "Sorry, you can't change an account that has a payment already scheduled on it.",
  ),
  paymentInfoEditIcon: spokenImage('payment-info-edit-icon', 'Edit payment source'),
  paymentInfoDeleteIcon1: spokenImage('payment-info-delete-icon1', 'Delete payment source'),
  paymentInfoLockIcon: spokenImage('payment-info-lock-icon', 'lock'),
});

export const deleteAccountTexts = pageTexts('billpayPaymentInfoPage', {
  paymentInfoDeleteAccountDialogTitle: text('payment-info-delete_account-dialog-title', 'Delete this payment source'),
  paymentInfoDeleteAccountDialogDescription: text(
    'payment-info-delete_account-dialog-description',
    'Are you sure you want to delete {{username}} ••••{{accountEnding}}?',
  ),
  paysEachMonth: text(
    'payment-info-delete_account-dialog-autopay',
    'Autopay uses this account to pay your card each month. If you delete it, please set up autopay with another one.',
  ),
  paymentInfoDeleteAccountDialogCta: cta('payment-info-delete_account-dialog-cta', 'Confirm'),
  paymentInfoDeleteAccountSuccessAlertTitle: text('payment-info-delete_account-success-alert-title', 'Success!'),
  paymentInfoDeleteAccountSuccessAlertMsg: text(
    'payment-info-delete_account-success-alert-msg',
    'Your payment source was successfully deleted.',
  ),
});

/** After a change of the bank accounts to which the bank has not answered. */
export const lostAnswerTexts = pageTexts('billpayPaymentInfoPage', {
  addPaymentSourceUnknownText: text(
    'add-payment-source-unknown-text',
    'We don’t know yet whether your payment source was added. Please check your payment sources before you add it again.',
  ),
  changePaymentSourceUnknownText: text(
    'change-payment-source-unknown-text',
    'We don’t know yet whether your payment source was changed. Please check your payment sources again later.',
  ),
  deletePaymentSourceUnknownText: text(
    'delete-payment-source-unknown-text',
    'We don’t know yet whether your payment source was deleted. Please check your payment sources again later.',
  ),
});
