import { cta, image, pageTexts, text } from '@/content/pageTexts';

/** The form for a bank account. */
export const addPaymentSourceTexts = pageTexts('billpayAddPaymentSourceDialog', {
  billpayDialogAddPaymentTitle: text('billpay-dialog-add-payment-title', 'Add a payment source'),
  billpayDialogAddPaymentDesc: text(
    'billpay-dialog-add-payment-desc',
    'Enter your routing and account numbers from your bank statement.You can also find them on the bottom of your check.',
  ),
  billpayDialogPersonalCheckExampleImage: image(
    'billpay-dialog-personal-check-example-image',
    'assets/images/ui_images/image_personal_check_example.png',
    'This image shows an example of the bottom of a check. The routing number is on the left and has 9 digits. The account number is on the right and can have up to 17 digits.',
  ),
  billpayDialogHintBankNickname: text(
    'billpay-dialog-hint-bank-nickname',
    'Bank or Account Nickname',
    'Enter your bank or account nickname',
  ),
  // Two dashes on the content server, too.
  billpayDialogHintRoutingNumber: text(
    'billpay-dialog-hint--routing-number',
    'Routing Number',
    'Enter your routing number',
  ),
  billpayDialogHintAccountNumber: text(
    'billpay-dialog-hint-account-number',
    'Account Number',
    'Enter your account number',
  ),
  billpayDialogHintAccountNumberConfirm: text(
    'billpay-dialog-hint-account-number-confirm',
    'Confirm Account Number',
    'Enter your account number again to confirm it',
  ),
  billpayDialogAddPaymentDisclaimer: text(
    'billpay-dialog-add-payment-disclaimer',
    'By submitting this bank account, you confirm that you are an authorized signer on the checking account.',
  ),
  billpayDialogContinueCta: cta('billpay-dialog-continue-cta', 'Continue', 'Continue to add your payment source'),
  billpayDialogCancelCta: cta('billpay-dialog-cancel-cta', 'Cancel'),
});

/** What is written on the form when the account is for rewards. What is spoken stays the same. */
export const rewardAccountTexts = pageTexts('rewardsAddPaymentSourcePage', {
  billpayDialogHintBankNickname: text('redeem-hint-bankN-ncikname', 'Bank or Account Nickname'),
  billpayDialogHintRoutingNumber: text('redeem-hint-routing-number', 'Routing Number'),
  billpayDialogHintAccountNumber: text('redeem-hint-account-number', 'Account Number'),
  billpayDialogHintAccountNumberConfirm: text('redeem-hint-account-number-confirm', 'Confirm Account Number'),
  billpayDialogAddPaymentDisclaimer: text(
    'redeem-add-payment-disclaimer',
    'By submitting this bank account, you confirm that you are an authorized signer on the checking account.',
  ),
  billpayDialogContinueCta: cta('redeem-btn-continue-cta', 'Continue'),
  billpayDialogCancelCta: cta('rewards-page-cancel-cta', 'Cancel'),
});

/** Said above the page when the bank has the account. */
export const savedAccountTexts = pageTexts('billpayPaymentInfoPage', {
  addCheckingAccountSuccessDialogTitle: text(
    'add-checking-account-success-dialog-title',
    'You added {{accountNickname}} ••••{{lastFourdigits}}',
  ),
  addCheckingAccountSuccessDialogDesc: text('add-checking-account-success-dialog-desc', 'Congrats!'),
  checkingAccountSuccessDialogTitle: text('checking-account-success-dialog-title', 'Excellent!'),
  checkingAccountSuccessDialogDesc: text(
    'checking-account-success-dialog-desc',
    'Changes to your payment source have been saved.',
  ),
});
