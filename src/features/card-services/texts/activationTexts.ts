import { cta, html, image, pageTexts, spokenCta, spokenImage, spokenText, text } from '@/content/pageTexts';
import { EnvironmentEndpoints } from '@/core/environment/EnvironmentEndpoints';

const description =
  'If you just got a new or replacement chip card in the mail, activate it now to start using it. Start by providing the information for the primary cardholder.';
const buyersDescription =
  "If you want to activate more cards, you can do that now, or wait until later. To activate one now, enter the last four digits of the other card(s). If you don't have that info right now, tap ";
const cardIsReady = 'Congratulations, {{fullName}}! Your card is ready to use.';
const buyerCardsAreReady = "Congratulations, {{fullName}}! {{authBuyerNames}}'s card is ready to use.";
const wasActivated = 'Your card is already activated.';

/** The editors keep most texts twice, and some of them even below the same key. */
const errorsOf = (suffix: '-auth' | '') => ({
  cardNumberMissing: text(
    `card-activation-screen-nca-number-error-text${suffix}`,
    'Please enter your account number and try again.',
  ),
  cardNumberWrong: text(
    `card-activation-screen-nca-invalid-card-number-error-text${suffix}`,
    'Invalid credit card number',
  ),
  expirationDateMissing: text(
    `card-activation-screen-nca-expiry-error-text${suffix}`,
    'Please enter your expiration date and try again.',
  ),
  expirationDateWrong: text(
    `card-activation-screen-nca-invalid-expiry-date-error-text${suffix}`,
    'Invalid expiration date',
  ),
  zipCodeMissing: text(
    `card-activation-screen-nca-zipcode-error-text${suffix}`,
    'Please enter your zip code and try again.',
  ),
  zipCodeWrong: text(`card-activation-screen-nca-invalid-zip-code-error-text${suffix}`, 'Invalid zip code'),
  identificationMissing: text(
    `card-activation-screen-account-id-error-text${suffix}`,
    'Please enter the last 4 of your {{idfield}} and try again.',
  ),
  identificationWrong: text(
    `card-activation-screen-nca-invalid-id-ssn-error-text${suffix}`,
    'Invalid last 4 of your {{idfield}}',
  ),
});

const toolTipsOf = (suffix: '-auth' | '-as') => ({
  cardNumberToolTip: text(
    `as-card-activation-creditcard-no-tooltip-text${suffix}`,
    'Please enter your credit card number.',
  ),
  expirationDateToolTip: text(
    `as-card-activation-expiry-date-tooltip-text${suffix}`,
    'Please enter the expiration date on your credit card.',
  ),
  identificationToolTip: text(
    `as-card-activation-four-digit-tooltip-text${suffix}`,
    'Enter the last four digits of the identification you selected.',
  ),
});

const refusedHtml = (aCard: string, youAre: string) =>
  `<p>If you have ${aCard}card, the information you entered does not match our records. Please confirm your information is accurate and try again.</p><p>&nbsp;</p>
<p>Be sure ${youAre} entering information associated with the person who opened the account, not the joint cardholder or authorized buyer.</p><p>&nbsp;</p>
<p>Other credit cards aren't supported on the app yet. Please <a href="${EnvironmentEndpoints.publicSiteBaseUrl}/en/credit-card-sign-in-search.html" title="Continue to card selection page">find your card</a> and activate on Account Center.</p>`;

/** Before sign-in. */
export const publicActivationTexts = pageTexts('cardActivationPage', {
  title: cta('card-activation-screen-activate-cta', 'Activate'),
  description: text('card-activation-screen-desc', description),
  cardNumber: text('card-activation-screen-credit-card-text', 'Credit Card Account Number'),
  expirationDate: text('card-activation-screen-expiry-date-text', 'Expiration Date'),
  zipCode: text('card-activation-screen-zipcode-or-postalcode-text', 'ZIP Code or Postal Code'),
  ...errorsOf('-auth'),
  ...toolTipsOf('-auth'),
  refused: html('nca-screen-nca-invalid-card-details-error', refusedHtml('a {{clientName}} ', "you're")),

  cardIsReady: text('primary-card-activation-dialog-desc', cardIsReady),
  wasActivated: text('primary-card-already-activated-dialog-desc', wasActivated),
  buyerCardsAreReady: text('additional-card-activation-success-desc', buyerCardsAreReady),

  buyersDescription: text('aca-card-activation-desc-text-auth', buyersDescription),
  activateLater: text('card-activation-screen-activate-later-text-auth', 'Activate later.'),
  activateNow: cta('card-activation-screen-activate-now-cta-auth', 'Activate now'),
});

/** In the settings: the same texts, which say nearly the same. */
export const settingsActivationTexts: typeof publicActivationTexts = pageTexts('cardActivationAccountSettingsPage', {
  title: text('as-card-activation-activate-text', 'Activate'),
  description: text('as-card-activation-screen-desc', description),
  cardNumber: text('as-card-activation-creditcard-no-text', 'Credit Card Number'),
  expirationDate: text('as-card-activation-expiry-date-text', 'Expiration Date'),
  zipCode: text('as-card-activation-zip-code-text', 'ZIP Code or Postal Code'),
  ...errorsOf(''),
  ...toolTipsOf('-as'),
  refused: html(
    'card-activation-screen-nca-invalid-card-details-error',
    refusedHtml('a&nbsp;<strong>{{clientName}}</strong>&nbsp;', 'you’re'),
  ),

  cardIsReady: text('as-primary-card-activation-dialog-desc', cardIsReady),
  wasActivated: text('as-primary-card-already-activated-dialog-desc', wasActivated),
  buyerCardsAreReady: text('as-additional-card-activation-success-desc', buyerCardsAreReady),

  buyersDescription: text('as-card-activation-additional-card-desc-text', buyersDescription.trimEnd()),
  activateLater: text('as-card-activation-additional-card-activate-later-text', 'Activate later.'),
  activateNow: text('as-card-activation-activate-now-text', 'Activate now'),
});

/** What only the fields in the settings say, most of it when they are empty and should not be. */
export const settingsFieldTexts = pageTexts('cardActivationAccountSettingsPage', {
  cardNumber: text('as-card-activation-creditcard-no-label-error-text', 'Card Number is required'),
  expirationDate: text('as-card-activation-expiration-label-error-text', 'Expiration Date is required'),
  zipCode: text('as-card-activation-zip-code-label-error-text', 'ZIP Code or Postal Code is required'),
  ssn: text('as-card-activation-ssn-label-error-text', 'Last 4 Digits of SSN is required'),
  sin: text('as-card-activation-sin-label-error-text', 'Last 4 Digits of SIN is required'),
  altId: text('as-card-activation-ain-label-error-text', 'Alternate Identification Number is required'),
  identificationType: spokenText(
    'card-activation-dropdown-accessibility',
    'Select Social Security Number, Social Insurance Number or Alternate Identification as your ID type.',
  ),
  chooseType: spokenText('card-activation-id-type-accessibility', 'Select {{idType}} as your ID type'),
});

/** What both places say in one table's words. */
export const activationTexts = pageTexts('cardActivationAccountSettingsPage', {
  cardNumber: spokenText('as_card_activation_creditcard_no_tooltip_text', 'Please enter your credit card number.'),
  expirationDate: spokenText(
    'as-card-activation-expiry-date-tooltip-text',
    'Please enter the expiration date on your credit card.',
  ),
  expirationDateToolTip: spokenText(
    'as-card-activation-expiration-date-tooltip',
    'Open details about your card expiration date',
  ),
  submit: spokenText('card-activation-account-setting-continue-accessibility', 'Continue to activate your card'),
  continue: cta('as-card-activation-continue-cta-text', 'Continue'),
  cancel: cta(
    'as-card-activation-additional-card-cancel-cta-text',
    'Cancel',
    'Cancel and continue to account setting screen',
  ),

  lastFourDigits: text('card-activation-screen-last-four-digits-card-text', 'Last 4 Digits of Credit Card '),
  lastFourDigitsSpoken: text(
    'as-aca-credit-card-field-accessiblity-text',
    'Enter the last four digits of the {{clientName}} {{cardName}}',
  ),
  lastFourDigitsToolTip: text(
    'aca-card-activation-four-digit-tooltip-text-as',
    'Please enter the last four digits of the {{clientName}} {{cardName}}',
  ),
  noDigits: text(
    'additional-card-activation-empty-card-error',
    'Please enter last 4 digits of your card number and try again.',
  ),
  wrongDigits: text('card-activation-screen-credit-card-invalid-number-error-text', 'Invalid card number'),
  activateNow: spokenText('as-card-activation-additional-card-activate-now-text', 'Activate now'),
  signUp: spokenText('card-activation-screen-signup-cta', 'Sign Up'),
  activateLater: spokenText('aca-card-activation-later-now', 'Activate later and log in now'),
  cancelBuyers: cta('aca-card-activation-screen-cancel-text', 'Cancel'),
  cancelBuyersAccessibility: spokenCta(
    'aca-card-activation-screen-cancel-continue-cta',
    'Cancel and continue to log in screen',
  ),
});

export const publicActivationPageTexts = pageTexts('cardActivationPage', {
  background: image('auth-background-content-image', 'assets/images/ui_images/dashBoardBG.png'),
  wave: image('nca-auth-ca-ui-images', 'assets/images/ui_images/wave.png'),
  buyersBackground: image('aca-activation-background-image-auth', 'assets/images/ui_images/dashBoardBG.png'),
  buyersWave: image('aca-activation-tandc-bg-image-auth', 'assets/images/ui_images/wave.png'),
  continue: cta('card-activation-screen-continue-cta', 'Continue'),
  cancel: cta('card-activation-screen-cancel-cta', 'Cancel'),
  policies: cta('card-activation-screen-policy-terms-cta', 'Privacy Policies & Terms'),
  buyersSignUp: cta('card-activation-screen-signup-cta-auth', 'Sign up'),
  buyersPolicies: cta('aca-card-activation-screen-policy-terms-cta-auth', 'Privacy Policies & Terms'),
});

/** The dialog after each activation. */
export const cardActivatedTexts = pageTexts('cardActivationPage', {
  title: text('card-activation-success-title', 'Congratulations!'),
  wasActivatedTitle: text('card-activation-already-activated-title', 'You’re all set!'),
  successful: text('card-activation-successful', 'Activation successful'),
  ready: text('card-activation-ready', 'Your card is ready to use'),
  confetti: image('card-activation-just-confetti-gif', 'assets/images/ui_images/just_confetti.gif'),
  firework: image('card-activation-firework-gif', 'assets/images/ui_images/success_firework.gif'),
  close: spokenImage('card-activation-success-close-icon', 'Close'),
  logIn: cta('card-activation-success-primary-login-cta-auth', 'Log in'),
  signUp: cta('card-activation-success-primary-cta-auth', 'Sign up'),
  signUpSpoken: spokenText(
    'card-activation-success-dialog-primary-text',
    'Continue to sign up for online access to your account',
  ),
  backToSettings: text(
    'card-activation-success-dialog-return-to-ac-text',
    'Back to account settings',
    'Back to Account Settings',
  ),
});

/** The other way on from that dialog, before sign-in and in the settings. */
export const activateAnotherTexts = pageTexts('cardActivationPage', {
  public: cta('card-activation-success-secondary-cta-auth', 'Activate another card'),
  publicSpoken: spokenText('card-activation-success-dialog-secondary-text', 'Continue to activate another card'),
  settings: cta('card-activation-success-dialog-activate-another-cta-text', 'Activate another card'),
  settingsSpoken: spokenText('card-activation-success-dialog-activate-another-text', 'Activate another card'),
});
