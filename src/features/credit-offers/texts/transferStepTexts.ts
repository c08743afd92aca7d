/*
 * Declares the wording for the steps of a transfer, from entering the amount and choosing the
 * payee's address to review, submission, cancelling and the autopay reminder. Nearly all groups
 * sit on one content page, so they are split by the part of the flow that shows them and not by
 * page name. Offer figures stay as markers in the strings, and the promotion paragraph is built
 * once for the two places that need it.
 */
import { cta, html, pageTexts, spokenText, text } from '@/content/pageTexts';

/**
 * `minimumError` needs its marker filled with the lowest amount; the spelling
 * `bt_minimun_transfer` is the marker's name, so it has to match the name under which the value is
 * supplied. The spoken forms of `continue` and `cancel` say what is continued or cancelled.
 */
export const enterTexts = pageTexts('balanceTransferEnterInformation', {
  title: text('bt-enter-transfer-information', 'Enter transfer information'),
  amount: text('bt-enter-transfer-amount', 'Transfer Amount'),
  amountError: text('amount-inline-error', 'Please enter a valid amount'),
  minimumError: text('amount-inline-minimum-error', 'Transfer amount must be greater than {{bt_minimun_transfer}}.'),
  /** Where it is empty, an amount that is too high is just not valid. */
  maximumError: text('amount-inline-max-error', ''),
  cardNumberError: text('card-inline-error', 'Please enter a valid credit card number.'),
  cardNumberTip: text(
    'bt-enter-credit-card-number-tooltip',
    "Enter the card number for the credit account you'd like to transfer. This cannot be a credit card serviced by Dravo Bank.",
  ),
  continue: cta('bt-continue-btn', 'Continue', 'Continue to enter the balance transfer step 2'),
  cancel: cta('bt-cancel-transfer-btn', 'Cancel Transfer', 'Cancel balance transfer'),
});

/**
 * Stands apart from `enterTexts`, although it explains the same amount field, because `pageTexts`
 * takes one page name per call and this tooltip belongs to 'balanceTransferHome'.
 */
export const amountTipTexts = pageTexts('balanceTransferHome', {
  tip: text(
    'bt-enter-transfer-amount-tooltip',
    "Enter an amount that is owed on the credit card balance that you'd like to transfer. This needs to be within your available transfer amount.",
  ),
});

/**
 * `missing` quotes the label of `notListed` word for word, so the two have to be changed together.
 */
export const payeeTexts = pageTexts('balanceTransferEnterInformation', {
  title: text('select-bank-address-title', 'Please select the correct address'),
  subtitle: text(
    'select-bank-address-subtitle',
    'If you’re unsure of your payment address, please check your credit card statement.',
  ),
  missing: cta('select-any-bank-address', 'Please choose a bank or select “Payment address isn’t listed.”'),
  save: cta('save', 'Save'),
  notListed: cta('payment-address-not-listed', 'Payment address isn’t listed'),
});

/**
 * `reviewedTerms` and `submittedTerms` have separate keys but start from the same paragraph, so
 * the terms agreed to and the terms confirmed afterwards match here. `promotion` can be called
 * above its place because function declarations are hoisted. `consentMissing` is the answer to a
 * submit without the checked box.
 */
export const reviewTexts = pageTexts('balanceTransferEnterInformation', {
  title: text('bt-review-confirm-header', 'Review and confirm'),
  amount: text('transfer-amount', 'Transfer amount:'),
  cardNumber: text('credit-card-number', 'Credit Card Number:'),
  bankName: text('card-issuer', 'Card Issuer:'),
  edit: cta('bt-edit-btn-cta', 'Edit'),
  fee: text('bt-transfer-fee', 'Balance transfer fee:'),
  rate: text('promotional-rate', 'Promotional rate:'),
  rateValue: text('promo-apr-value', '{{promo_apr}}% APR'),
  total: text('total-transfer', 'Total transfer:'),
  reviewedTerms: html('review-promo-apr-details', promotion()),
  submittedTerms: html('submitted-promo-apr-details', promotion()),
  agreement: html(
    'bt-consent-terms',
    '<p>By checking “I consent” and submitting this balance transfer, I confirm I’ve read and agree to the <a href="/balance-transfer-terms.html"><b>Balance Transfer Terms and E-Sign and Electronic Communications Agreement</b></a>.</p>',
  ),
  consent: html('bt-consent', 'I consent'),
  consentMissing: text(
    'bt-consent-not-consent',
    'Oops. To Continue, please check the box confirming that you understand and agree.',
  ),
  submit: cta('bt-agree-and-submit-btn-cta', 'Agree and submit'),
});

/** All figures are the offer's own: people agree to them. */
function promotion() {
  // The percent signs are in the sentence, so rates must be filled in without one: with 12 months
  // and 19.99 it ends "After 12 months, the APR will be 19.99% on any remaining balance."
  return '<p><b>Promotional {{promo_apr}}% APR offer</b></p><p>Transfer a balance to your {{clientName}} {{cardName}} by {{bt_offer_end_date}} to enjoy {{promo_apr}}% APR on transferred balances through {{promo_end_date}}. After {{promo_months}} months, the APR will be {{regular_apr}}% on any remaining balance.</p>';
}

/**
 * `details` and `spokenDetails` use one key in two forms, HTML to see and plain words for screen
 * readers; an edit to one needs the same edit in the other. `remaining` states what is left for
 * further transfers, so its amount has to be the one after this transfer.
 */
export const submittedTexts = pageTexts('balanceTransferEnterInformation', {
  title: text('step-three-header', 'Transfer submitted!'),
  details: html(
    'step-three-details',
    '<p>Processing may take up to <b>14 business days</b>. Upon approval, your balance should transfer in 24 hours. You’ll receive an email when the transfer is complete.</p>',
  ),
  spokenDetails: spokenText(
    'step-three-details',
    'Processing may take up to 14 business days . Upon approval, your balance should transfer in 24 hours. You will receive an email when the transfer is complete.',
  ),
  remaining: html(
    'step-three-alert-details',
    '<p>You have <b>{{bt_max_transfer_amount}}</b> remaining for balance transfers.</p>',
  ),
  backToDashboard: cta('back-to-dashboard', 'Back to dashboard'),
  transferAnother: cta('transfer-another-balance', 'Transfer another balance'),
});

/**
 * The message warns that entered information is lost, so the confirming answer has to end the
 * transfer and the other one has to leave the form as it was.
 */
export const cancelTexts = pageTexts('balanceTransferEnterInformation', {
  title: text('bt-cancel-dialog-headers', 'Are you sure you want to cancel this request?'),
  message: text(
    'bt-cancel-dialog-body',
    'Canceling this balance transfer request will stop the process, and the information you have entered will not be saved. If you wish to proceed, please confirm below',
  ),
  cancel: cta('bt-cancel-yes-cta', 'Yes, Cancel Transfer'),
  spokenCancel: spokenText('bt-cancel-dialog-accessible-text-CTA', 'Yes, Cancel transfer'),
  continue: cta('bt-cancel-no-cta', 'No, Continue'),
});

/**
 * The message states that statement balance is the current autopay choice, so it is true only for
 * people with that setting and must not be shown to others.
 */
export const autoPayReviewTexts = pageTexts('balanceTransferEnterInformation', {
  title: text('bt-autopay-dialog-header', 'We noticed you have autopay set up'),
  message: html(
    'bt-autopay-dialog-body',
    'Now that you’ve made a balance transfer, please review your autopay selection. Since statement balance is your current choice, your balance transfer will be included in the autopay amount taken from your bank account unless you make a change.',
  ),
  goToAutoPay: cta('bt-autopay-dialog-re-enroll-cta', 'Go to autopay'),
});
