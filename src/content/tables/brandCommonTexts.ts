import { cta, pageTexts, text } from '../pageTexts';

/** Dialogs and errors that the signed-in brand words itself. */
export const brandCommonTexts = pageTexts('brandSpecificCommonDialogsAndErrors', {
  paymentPageErrorTitle3: text('payment-page-error-title3', 'One-time payment'),
  timerDialogTitle: text('timer-dialog-title', 'Time remaining'),
  timerDialogDesc: text(
    'timer-dialog-desc',
    'Please complete your registration before time runs out. Data will have to be re-entered if time expires.',
  ),
  timerDialogSecondsText: text('timer-dialog-seconds-text', 'seconds'),
  logoutDialogHeaderTitle: text('logout-dialog-header-title', 'You’ll need to log out to access another card.'),
  logoutDialogSubHeaderTitle: text('logout-dialog-sub-header-title', 'Are you sure you want to leave?'),
  logoutDialogPrimaryButtonCta: cta('logout-dialog-primary-button-cta', 'Log out', 'Log out'),
  rewardDialogHeaderTitle: text('reward-dialog-header-title', 'Sure you want to leave?'),
  rewardDialogSubHeaderTitle: text(
    'reward-dialog-sub-header-title',
    "You're about to leave the app and go to a third-party site.",
  ),
  rewardRedemptionIssueTitle: text('reward-redemption-issue-title', 'Oops, something’s not right.'),
  rewardRedemptionIssueDesc: text(
    'reward-redemption-issue-desc',
    'We couldn’t take you to the third-party site because of a technical issue. Please try again later.',
  ),
  rewardRedemptionCloseButton: text('reward-redemption-close-button', 'Close'),
  cardUpgradeInProgressTitle: text('card-upgrade-in-progress-title', 'Your card upgrade is still in progress'),
  cardUpgradeInProgressMessage: text(
    'card-upgrade-in-progress-message',
    'Please try any account updates again in 5-7 business days.',
  ),
  midUpgradeAlertTitle: text('mid-upgrade-alert-title', 'Your card upgrade is still in progress'),
  midUpgradeAlertMessage: text(
    'mid-upgrade-alert-message',
    'Please try any account updates again in 5-7 business days.',
  ),
  paperlessApiFailsTitle: text('paperless-api-fails-title', 'Preferences not saved'),
  paperlessApiFailsDescription: text(
    'paperless-api-fails-description',
    'A technical issue prevented your paperless statement preferences from being saved. We’ll remind you to enroll the next time you log in.',
  ),
  paperlessApiFailsCta: text('paperless-api-fails-cta', 'Continue to log in'),
  autopayCancelledEmailUndeliverableTitle: text(
    'autopay-cancelled-email-undeliverable-title',
    'Automatic payments canceled',
  ),
  autopayCancelledEmailUndeliverableDesc: text(
    'autopay-cancelled-email-undeliverable-desc',
    '<p>They were canceled because of a problem with your email address. <a href="/EditYourEmail"><strong>Please update your email address</a></strong> to re-enroll in automatic payments.</p>',
  ),
  addBankAccountErrorTitle: text('add-bank-account-error-title', 'Add payment source'),
  addBankAccountErrorDescOnSubmit: text(
    'add-bank-account-error-desc-on-submit',
    'Please add a payment source to submit your payment.',
  ),
  addBankAccountErrorDescOnAgreement: text(
    'add-bank-account-error-desc-on-agreement',
    'Please add a payment source to review Automatic Payment Agreement.',
  ),
  autoPayAddBankAccountErrorTitle: text(
    'auto-pay-add-bank-account-error-title',
    "Oops. You don't have a payment source yet.",
  ),
  addPaymentConfirmIdentityError: text(
    'add-payment-confirm-identity-error',
    'You have not confirmed your checking account number. Please update the "Confirm Checking Account Number" field to proceed.',
  ),
  addPaymentAccountNumberMismatchError: text(
    'add-payment-account-number-mismatch-error',
    'Known Account Number and Confirm Account Number do not match.',
  ),
  addPaymentAccountNumberEmptyError: text(
    'add-payment-account-number-empty-error',
    "Oops. That's not a valid checking account number. If you don't know your checking account number, reach out to your bank or find it at the bottom of a physical check or on your monthly bank statement. At this time, we require a U.S. bank account to submit a payment online, by phone or by mail. If you are outside of the U.S., ask your bank about electronic payments. Note: Your checking account and debit card number are not the same.",
  ),
  routingNumberError: text('routing-number-error', "Please enter your bank's nine-digit routing number."),
  biometricAuthApiFaceId: text('biometric-auth-api-face-id', 'Face ID'),
  editYourContactInfoMobilePhoneNavigationText: text(
    'edit-your-contact-info-mobile-phone-navigation-text',
    'Mobile Phone',
  ),
});
