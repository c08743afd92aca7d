import { cta, html, pageTexts, spokenText, text } from '@/content/pageTexts';

/** The page that shows what is set up. */
export const manageAutoPayTexts = pageTexts('secureHomePage', {
  nextPaymentDate: text('manage-auto-pay-payment-date', 'Next Payment date'),
  fromAccount: text('manage-auto-pay-from-account-ending', 'from Account ending in ...'),
  edit: cta('edit-auto-pay-cta-text', 'Edit autopay', 'Select to edit automatic payments'),
  cancel: cta('cancel-auto-pay-cta-text', 'Cancel autopay', 'Select to cancel automatic payments'),
  dontCancel: cta('auto-pay-dont-cancel-alert-action-title', "No, don't cancel"),
  cancelled: text('auto-pay-delete-success-dialog-desc', "You've successfully cancelled autopay."),
});

export const cancelAutoPayTexts = pageTexts('manageAutomaticPayments', {
  close: spokenText('autopay-cancel-bottom-dialog-close-action-accessibility', 'Close'),
  question: html(
    'manage-autopay-delete-dialog-body',
    '<p>Are you sure you want to cancel autopay? This action can’t be undone.</p>\n<p>If you’re canceling on your payment due date, your autopay may still be withdrawn.</p>\n',
  ),
});

export const cancelledTitleTexts = pageTexts('editYourNameConfirmationPage', {
  title: text('profile-success-text', 'Success!'),
});
