interface AccountAlert {
  id: string;
  type?: string;
  title: string;
  html: string;
}

const urgent = 'immediate-action-required-alert';
const important = 'important-alert';

/** What the bank may have to tell a cardholder above the pages, the most important first. */
const alerts: AccountAlert[] = [
  {
    id: 'payment-is-60-days-past-due---ca2-account',
    type: urgent,
    title: 'Your payment is past due',
    html: '<p><a href="/PaymentAmountOptions.html">Make a payment</a> today to keep your account in good standing.</p>',
  },
  {
    id: 'compromised-account---sending-new-card',
    type: urgent,
    title: 'A new card is on its way',
    html: '<p>We saw something unusual, so we closed your old card number. Your new card arrives in {{estimate_delivery}} days.</p>',
  },
  {
    id: 'bad-bank-account---automatic-payments-canceled',
    type: urgent,
    title: 'Your automatic payments have ended',
    html: '<p>Your bank returned a payment. <a href="/PaymentInfo.html">Check your bank account</a> to set them up again.</p>',
  },
  {
    id: 'derogatory-status---automatic-payments-canceled',
    type: urgent,
    title: 'Your automatic payments have ended',
    html: '<p>Please <a href="/customer_care_number.html">call us</a> about your account. You can still <a href="/PaymentAmountOptions.html">pay here</a>.</p>',
  },
  {
    id: 'bad-bank-account',
    type: important,
    title: 'Check your bank account',
    html: '<p>A payment from it was returned. <a href="/PaymentInfo.html">Update your payment information</a>.</p>',
  },
  {
    id: 'invalid-bank-routing-number-061000146',
    type: important,
    title: 'Your bank has a new routing number',
    html: '<p><a href="/PaymentInfo.html">Update your payment information</a> before your next payment.</p>',
  },
  {
    id: 'invalid-mailing-address---returned-mail',
    type: important,
    title: 'Is your address still right?',
    html: '<p>Our mail to you came back. <a href="/EditYourProfile.html">Check your profile</a>.</p>',
  },
  {
    id: 'invalid-email-address---bounced-emails',
    type: important,
    title: 'Our emails don’t reach you',
    html: '<p><a href="/EditYourEmail.html">Update your email address</a> so you don’t miss anything.</p>',
  },
  {
    id: 'invalid-email-address---paper-statement-mailed',
    type: important,
    title: 'We mailed you a paper statement',
    html: '<p>Our email about it came back. <a href="/EditYourEmail.html">Update your email address</a>.</p>',
  },
  {
    id: 'rewards-api-failure-alert',
    type: important,
    title: 'Your rewards may not be up to date',
    html: '<p>We’re working on it. Nothing you have earned is lost.</p>',
  },
  {
    id: 'pay-by-text-disabled---bad-bank-account',
    title: 'Pay by text is off',
    html: '<p>It needs a bank account that works. <a href="/PaymentInfo.html">Update your payment information</a>.</p>',
  },
  {
    id: 'pay-by-text-disabled---bpa-acceptance-needed',
    title: 'Pay by text is off',
    html: '<p>To use it again, <a href="/BillPayAgreementDialog.html">accept the payment terms</a>.</p>',
  },
  {
    id: 'pay-by-text-disabled---no-checking-account-on-file',
    title: 'Pay by text is off',
    html: '<p>It needs a checking account. <a href="/PaymentInfo.html">Add one</a>.</p>',
  },
  {
    id: 'text-services-disabled---confirm-contact-information',
    title: 'Text messages are off',
    html: '<p>To get them again, <a href="/EditYourProfile.html">confirm your contact information</a>.</p>',
  },
  {
    id: 'text-services-disabled---update-email-address',
    title: 'Text messages are off',
    html: '<p>To get them again, <a href="/EditYourEmail.html">update your email address</a>.</p>',
  },
  {
    id: 'text-services-disabled---update-mobile-number',
    title: 'Text messages are off',
    html: '<p>To get them again, <a href="/EditYourProfile.html">update your mobile number</a>.</p>',
  },
  {
    id: 'card-alerts-confirm-contact-information',
    title: 'Your card alerts are waiting',
    html: '<p><a href="/EditYourProfile.html">Confirm your contact information</a> to get them.</p>',
  },
  {
    id: 'confirm-alerts-your---contact-phone-number',
    title: 'Is this still your phone number?',
    html: '<p><a href="/PhoneConfirmation.html">Confirm your mobile number</a> so we can reach you.</p>',
  },
  {
    id: 'confirm-alerts-your—email-info',
    title: 'Confirm your email address',
    html: '<p><a href="/EmailConfirmation.html">Send me a link</a></p>',
  },
  {
    id: 'edit-your-income',
    title: 'Has your income changed?',
    html: '<p><a href="/EditYourIncome.html">Update your income</a> so we can offer you the right credit limit.</p>',
  },
  {
    id: 'eeca-enrollment--status-alert',
    title: 'Our terms have changed',
    html: '<p><a href="/EecaTermsDialog.html">Review the terms</a> for statements and letters by email.</p>',
  },
  {
    id: 'balance-transfer-eligible-alert',
    type: 'balance-transfer-eligible',
    title: 'You have a balance transfer offer',
    html: '<p>Bring balances from other cards together. <a href="/balance-transfer-offer.html">See your offer</a></p>',
  },
  ...['pro', 'hard', 'soft'].map(type => ({
    id: `account-vantel-not-protect-alert-${type}`,
    title: 'You’re not protected with Account Vantel {{accountVantelType}}',
    html: '<p><a href="/AccountVantelMain.html">See what it covers</a></p>',
  })),
];

/** The same as the content service sends them. */
export const accountAlerts = alerts.map(({ id, type = 'general-alert', title, html }, index) => ({
  alertId: id,
  priorityIndex: index,
  alertType: type,
  alertTitle: title,
  content: { html },
  accessibilityCloseIconContent: 'Close the alert',
}));
