/*
 * Declares the wording for the balance transfer tile, the offer page, the page without an offer
 * and the terms dialog. Each group names its content page once, and each entry joins a key to its
 * wording through a helper for plain text, HTML, button label or picture. Markers such as
 * {{promo_apr}} stay in the strings, so whoever shows them has to fill them first.
 */
import { cta, html, image, pageTexts, text } from '@/content/pageTexts';

/**
 * BalanceTransferProcessPage takes its page title from here too, so a change to `title` shows on
 * more than the tile.
 */
export const balanceTransferTexts = pageTexts('balanceTransferHome', {
  title: text('transfer-balance-home-tile-title', 'Transfer a balance'),
  description: html(
    'transfer-balance-home-tile-desc',
    '<p>Transfer balances from other credit cards. Fees may apply, and each transfer may take up to 14 business days to complete.</p>',
  ),
  tilePicture: image('balance-transfer-home-tile-bg-image', 'assets/images/ui_images/balance_transfer_tessel_bg.png'),
  transferAndSave: text('transfer-balance-home-text', 'Transfer a Balance and Save!'),
  learnMore: cta('transfer-balance-home-learn-more-cta', 'Learn More'),
});

/** "Learn more" as all tiles of the home say it. */
export const homeTexts = pageTexts('secureHomePage', {
  learnMore: text('secure-home-learn-more-text', 'Learn more '),
});

/**
 * Percent signs belong to the wording, currency signs to the values: with 0 and 12, `save` reads
 * "Save with 0% APR for 12 months", while an amount has to arrive as "$500", not "500". The fee is
 * the greater of two figures: with a $5 minimum and 3%, a $100 transfer costs $5 and a $1,000
 * transfer $30.
 */
export const offerTexts = pageTexts('btOfferPage', {
  limits: html(
    'bt-offer-subtitle',
    '<p>Available transfer amount: {{bt_max_transfer_amount}}<br>(Available credit: {{bt_available_amount}} minus fee)</p>',
  ),
  acceptBy: text('bt-offer-accept-info', 'Accept this offer by {{bt_offer_end_date}}'),
  save: text('bt-offer-save-info', 'Save with {{promo_apr}}% APR for {{promo_months}} months'),
  disclosure: html(
    'bt-offer-disclosure',
    '<p>Transfer a credit card balance to your {{clientName}} {{cardName}} by {{bt_offer_end_date}} and receive a {{promo_apr}}% introductory APR on transferred balances for {{promo_month}} months. After that, the APR will be {{regular_apr}}% on any remaining balance. The balance transfer fee is either {{promo_min_fee_amount}} or {{promo_fee_percent}}% of the transfer amount, whichever is greater.</p><p><b>Important:</b> If you don\'t pay your entire balance after a balance transfer-including the full amount of any balance transfer each billing period, we\'ll begin charging interest on new purchases on the transaction date. <a href="/balance-transfer-terms.html"><b>Terms and conditions</b></a><b></b></p>',
  ),
  start: cta('bt-offer-start-transfer-cta', 'Start a Transfer'),
  history: cta('bt-offer-status-cta', 'Balance Transfer History'),
});

/**
 * Neither entry has placeholders, so both can be shown without filling.
 */
export const noOfferTexts = pageTexts('noBtOfferPage', {
  subtitle: text('no-bt-offer-subhead', 'Check back soon!'),
  description: html(
    'no-bt-offer-desc',
    "<p>There are no offers to display at the moment, but we're always working on new perks for you. Stay tuned!</p><p>You can check your balance transfer history anytime with just a tap.</p>",
  ),
});

/**
 * Uses the same content page name as the entry and review texts in transferStepTexts, hence the
 * long key prefix.
 */
export const transferTermsTexts = pageTexts('balanceTransferEnterInformation', {
  title: text('bt-terms-condition-dialog-headers', 'Terms And Condition'),
  terms: html('bt-terms-condition-dialog-terms', 'Terms & Conditions'),
  download: text('bt-terms-condition-dialog-downloads-cta', 'Download terms'),
  close: cta('bt-terms-condition-dialog-close-cta', 'Close'),
});
