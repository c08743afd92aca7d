/*
 * Supplies the wording for replacing a card, from choosing the card and the reason through
 * confirmation to tracking the new one. Many texts contain placeholders in double braces that the
 * caller must fill before showing them. Despite its name, {{is_plural}} takes an ending and not a
 * yes or no: with a count of 2 and "s" the text reads "You have 2 authorized buyers", and with a
 * count of 1 it must be empty. {{estimate_delivery}} recurs in several groups and should get the
 * same value in each, or the pages would promise different delivery times.
 */
import { cta, html, pageTexts, spokenCta, text } from '@/content/pageTexts';

/** What all pages about new cards share. */
export const replaceCardTexts = pageTexts('replaceCard', {
  title: text('replace-card-title', 'Replace card'),
  errorTitle: text('replace-card-error-dialog-title', 'Error'),
  continueCta: cta('replace-card-continue-cta', 'Continue'),
  replaceAnother: cta('replace-card-another-card-cta', 'Replace another card'),
  faqs: html(
    'replace-card-questions-about-replace-cards',
    '<p><Strong>Questions about replacing your card?</Strong> Check out our <a href="/replace-card-faq.html">FAQs</a></p>',
  ),
});

/**
 * The same built-in wording serves two messages, callUs in notReplaceableTexts and message in
 * wrongAddressTexts. An edit here changes both, although each keeps its own id and can be worded
 * separately under it. It has to be declared above those groups, because they read it as soon as
 * the module loads. Both phone placeholders need filling wherever either message is shown.
 */
const callUs =
  '<p>We need more information to help you. Please call {{clientCsPhone}} (TDD/TTY: {{bankPhoneTddTty}}).</p>';

/** For those who cannot get a new card in the app. */
export const notReplaceableTexts = pageTexts('replaceCard', {
  callUsTitle: text('replace-card-fraud-title-alert', 'Call us to continue'),
  callUs: html('replace-card-fraud-description-alert', callUs),
  writeToUsTitle: text('replace-card-smc-error-title', 'Replacing your card?'),
  writeToUs: html(
    'replace-card-smc-error-desc',
    '<p>Please visit the <a href="/SmcCompose.html">Secure Message Center</a> to request a replacement card.</p>',
  ),
  alreadyRequested: html(
    'replace-card-already-received-request-error',
    '<p>We’ve already received your request to replace this card. You can expect it to arrive in {{estimate_delivery}} business days from your request. Questions? View our <a href="/replace-card-faq.html">FAQs</a>.</p>',
  ),
});

/** For those whose address is another one. */
export const wrongAddressTexts = pageTexts('replaceCard', {
  title: text('replace-card-address-tooltip-title-alert', 'Call us to continue'),
  message: html('replace-card-address-tooltip-description-alert', callUs),
});

/** The card to replace, and what has happened to it. */
export const replaceCardMainTexts = pageTexts('replaceCard', {
  cardToReplace: text('replace-card-card-to-replace', 'Card to replace'),
  chooseCard: text('replace-card-choose-one-card-text', 'Choose one card at a time'),

  allCards: text('replace-card-auth-buyers-alert-info', 'All cards associated with this account will be replaced.'),
  learnMore: spokenCta('replace-card-learn-more', 'Learn more'),
  buyersTitle: html(
    'replace-card-auth-buyers-alert-title',
    '<p>You have {{auth_buyer_count}} authorized buyer{{is_plural}}</p>',
  ),
  buyers: text(
    'replace-card-auth-buyers-alert-description',
    'There are multiple cardholders on your account. Replacing your card also replaces theirs. Each card ships separately.',
  ),

  reasonsTitle: text('replace-card-tell-us-more-about-title', 'Tell us more about your situation'),
  noReason: text('replace-card-select-reason-to-continue-error', 'Please select a reason to continue.'),
  lockCard: html(
    'replace-card-lock-card-alert',
    '<p>You can lock your card if you think you know where it is and need more time to get it.<a href="lock-and-unlock-cards.html"> Lock Your Card </a></a></p>',
  ),
  alreadyLocked: html(
    'replace-card-already-lock-alert',
    '<p>Your card is already locked. It won’t accept new, non-recurring charges. We can help you get a replacement.</p>',
  ),
});

/**
 * The keys are the same as in reasonInfos, so a chosen reason leads to both its label and its
 * explanation; a new reason needs an entry in each. The explanations differ in a way that matters
 * to the cardholder: a lost, stolen or never arrived card is cancelled and gets a new number,
 * while a damaged one keeps its number and works until the replacement is activated.
 */
export const reasonTexts = pageTexts('replaceCard', {
  lostAndStolen: text('replace-card-my-card-was-lost-stolen', 'My card was lost or stolen'),
  damage: text('replace-card-my-card-was-damaged', 'My card is damaged'),
  neverArrived: text('replace-card-my-card-never-arrived', 'My card never arrived'),
});

/** What becomes of the old card. */
export const reasonInfos = pageTexts('replaceCard', {
  lostAndStolen: html(
    'replace-card-reasons-info-lost',
    '<p>We’ll cancel your lost card at once and replace it with a new card number. If someone has used your card, please call us right away at {{clientCsPhone}} (TDD/TTY: {{bankPhoneTddTty}}).</p>',
  ),
  damage: html(
    'replace-card-reasons-info-damaged',
    '</p>We’ll issue a replacement for your damaged card. Your card number won’t change, so you can keep using your damaged card until you activate the replacement card.</p>',
  ),
  neverArrived: html(
    'replace-card-reasons-info-never-arrive',
    "</p>If it's been more than {{estimate_delivery}} business days since your new card was requested, we can cancel that lost card and issue a replacement with a new card number.</p>",
  ),
});

/**
 * The text under unknown is for a request whose outcome could not be learned, which is neither
 * success nor failure. It must not be replaced by an ordinary error that invites another try,
 * since the first order may have gone through and a second one would then be a duplicate. That is
 * why it sends the cardholder back to check later.
 */
export const replaceCardConfirmationTexts = pageTexts('replaceCard', {
  question: text('replace-card-does-everything-looks-good', 'Does everything look good?'),
  reason: text('replace-card-reason', 'Reason'),
  back: cta('replace-card-back-cta', 'Back'),
  unknown: text(
    'replace-card-request-unknown-text',
    'We don’t know yet whether your new card was ordered. Please check “Replace card” again later before you order another one.',
  ),
});

/**
 * For a request known to have been accepted; an unclear outcome has its own text in
 * replaceCardConfirmationTexts. The 24-48 hours until tracking starts are fixed in the wording,
 * unlike the delivery time, which is filled in. During that wait trackingSoon in
 * replaceCardTrackerTexts is the matching message. The advice to go on using the digital card is a
 * separate text, so it can be left out without touching the rest.
 */
export const replaceCardSuccessTexts = pageTexts('replaceCard', {
  title: text('replace-card-confirmation-received-your-new-request', 'We received your new card request'),
  whatFollows: html(
    'replace-card-confirmation-your-confirmation',
    '<p>You can expect to receive this order within {{estimate_delivery}} business days. Any additional card orders will arrive separately. In 24-48 hours you’ll be able to track your card’s status from the Replace Card page.</p>',
  ),
  useDigitalCard: html(
    'replace-card-confirmation-use-your-digital-card-now',
    '<p><b>Use your digital card now. <br></b>Your new card is on the way. You can still use your digital card while you wait.</p>',
  ),
  reviewTransactions: html(
    'replace-card-confirmation-meantime-you-can-review',
    '<p>In the meantime, you can review your recent transactions to make sure everything looks OK.<br><a href="transaction-and-statement.html">Review transactions</a></p>',
  ),
  done: cta('replace-card-done-cta', 'Done'),
});

/** Where a new card goes. */
export const shippingTexts = pageTexts('replaceCard', {
  title: text('replace-card-shipping-info', 'SHIPPING INFO'),
  requestedDate: text('replace-card-requested-date', 'Requested date'),
  address: text('replace-card-mailing-address', 'Mailing address'),
  notYourAddress: html('replace-card-not-your-address', '<p><a href="/contact-us.html">Not your address?</a></p>'),
  details: text('replace-card-shipping-details', 'Shipping details'),
  regularDelivery: text('replace-card-regular-delivery', 'Regular delivery'),
  deliveryDays: html('replace-card-estimated-delivery-days', '<p>{{estimate_delivery}} business days</p>'),
  arrivalDate: html('replace-card-estimated-arrival-date', '<p>Estimated arrival date {{MM/DD}}</p>'),
  buyers: html(
    'replace-card-you-have-authorization-buyers-alert',
    '<p>You have {{auth_buyer_count}} authorized buyer{{is_plural}} on your account. Replacing your card also replaces theirs. Each card ships separately.</p>',
  ),
});

/** New cards that have been ordered. */
export const replaceCardTrackerTexts = pageTexts('replaceCard', {
  cardsOnTheWay: html('replace-card-on-the-way', '<p>CARDS ON THE WAY ({{cards_count}})</p>'),
  primaryUser: text('replace-card-primary-user', 'Primary User'),
  authorizedUser: text('replace-card-authorized-user', 'Authorized User'),

  cardOnTheWay: text('replace-card-new-card-on-the-way', 'Your new card is on the way.'),
  allCardsOnTheWay: text('replace-card-new-cards-on-the-way', 'Your new cards are on the way.'),
  deactivated: html('replace-card-we-deactivated-your-old-card', '<p>We deactivated your old card{{is_plural}}.</p>'),
  trackingSoon: text('replace-card-tracker-available-soon', 'Tracking will be available soon'),
  trackingNumber: html(
    'replace-card-tracking-number',
    '<p><strong>Tracking number</strong></br>{{trackingNumber}}</p>',
  ),
  newDigits: html(
    'replace-card-new-card-last-four-digit',
    '<p><strong>New card last 4 digits</strong></br>{{lastFour}}</p>',
  ),
});

/**
 * Written in the order a new card passes through them. The last step is "Out for Delivery": there
 * is no text for a card that has arrived, so a tracker cannot show that as a step of its own.
 */
export const trackerStepTexts = pageTexts('replaceCard', {
  requested: text('replace-card-tracker-step-requested', 'Requested'),
  shipped: text('replace-card-tracker-step-shipped', 'Shipped'),
  outForDelivery: text('replace-card-tracker-step-ofd', 'Out for Delivery'),
});
