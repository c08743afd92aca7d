import { cta, html, image, pageTexts, text } from '@/content/pageTexts';

/** The page that says that a payment was scheduled. */
export const confirmationTexts = pageTexts('billpayConfirmationPage', {
  billpayPaymentOptionBackground: image(
    'billpay-payment-option-background',
    'assets/images/ui_images/payment_option_background.png',
  ),
  billpayHeaderExcellentText: text('billpay-header-excellent-text', 'EXCELLENT'),
  billpayConfirmationIntroText: html(
    'billpay-confirmation-intro-text',
    '<p style="text-align: left;">Your account balance should update within 2 business days from your scheduled payment date.</p>',
  ),
  billpayConfirmationCodeDetailsText: html(
    'billpay-confirmation-code-details-text',
    '<p>Confirmation No.<br />{{confirmationcode}}</p>',
  ),
  billpayConfirmationDynamicDetailsText: html(
    'billpay-confirmation-dynamic-details-text',
    '<p>Pay From<br />{{account}} &bull;&bull;&bull;&bull;{{ending}}</p>',
  ),
  billpayConfirmationPaymentDateText: html(
    'billpay-confirmation-payment-date-text',
    '<p>Payment Date<br />{{paymentdate}}</p>',
  ),
  billpayConfirmationPaymentAmountText: html(
    'billpay-confirmation-payment-amount-text',
    '<p>Payment Amount<br />{{currencyAmount}}</p>',
  ),
  billpayConfirmationTyskText: text('billpay-confirmation-tysk-text', 'Terms and How to Edit'),
  billpayConfirmationSubheadBodyText: text(
    'billpay-confirmation-subhead-body-text',
    'Today, {{paymentdate}}, you authorized a single ACH or electronic debit.',
  ),
  billpayConfirmationLearnMoreText1: cta(
    'billpay-confirmation-learn-more-text1',
    'Learn More.',
    'Learn more about payments',
  ),
  billpayConfirmationEnrollAutomaticPaymentCta: cta(
    'billpay-confirmation-enroll-automatic-payment-cta',
    'Enroll in automatic payments',
    'Select to enroll in automatic payments',
  ),
  billpayConfirmationDoneCta1: cta('billpay-confirmation-done-cta1', 'Done', 'Select done and leave confirmation page'),
  billpayConfirmationJustConfettiGif: image(
    'billpay-confirmation-just-confetti-gif',
    'assets/images/ui_images/just_confetti.gif',
  ),
});

/** What the cardholder has authorized, and how to change it. */
export const confirmationTermsTexts = pageTexts('billpayConfirmationLearnMoreDialog1', {
  billpayMiSubHeaderText1: text('billpay-mi-sub-header-text1', 'Payment Authorization Terms'),
  billpayPrimaryCloseCta: text('billpay-primary-close-cta', 'Close'),
  billPayConfirmationTermsDescription: html(
    'bill-pay-confirmation-terms-description',
    '<p>On {{currentDate}} you authorized {{bankName}} online to make a one-time payment as an ACH or electronic debit from your bank account ending in ••••{{accountEndingIn}} for ${{amount}} to your {{clientName}} {{cardName}}. We have emailed a summary to {{email}}. Your payment should be reflected in your account balance within 2 business days from your scheduled payment date.</p>',
  ),
  billPayConfirmationTermsDescriptionResidualInterestCharge: html(
    'bill-pay-confirmation-terms-description-residual-interest-charge',
    '<p>&nbsp;</p><p><strong>You may see a residual interest charge on your next statement. </strong></p><p>Interest accrues between the date of your last statement and the day on which your balance is paid in full.</p>',
  ),
  billPayConfirmationTermsDescription2: html(
    'bill-pay-confirmation-terms-description2',
    '<p>&nbsp;</p><p><strong>To Edit/Delete a Payment</strong></p><p>Most payments can be edited or deleted up until {{dueDateTime}}. Eastern Time (ET) on your scheduled payment date.</p><p>&nbsp;</p><p><strong>For Inquiries Regarding This Payment</strong></p><p>Call {{clientCsPhone}} (TDD/TTY: {{bankPhoneTddTty}}) during Customer Care hours.</p>',
  ),
});
