/*
 * Supplies the wording for setting up card alerts: the landing page, the list of account alerts,
 * the form for one alert and the alert history. Each group is tied to one page name, and that name
 * counts as much as the id: card-alerts-email-title reads "Email:" under cardAlertsLanding but
 * "Email" under cardAlertsUpdate. Several groups repeat the same keys, so a screen can pick a
 * group by situation and read it in the same way: the two sets of box texts do this, and so do the
 * three prompts about an unusable email or phone. Keep such groups in step when adding or renaming
 * a key.
 */
import { cta, html, image, pageTexts, spokenCta, spokenText, text } from '@/content/pageTexts';

/**
 * The buttons carry a third argument, a fuller phrase that tells what pressing them leads to.
 * Change it together with the short label, since it describes the same button.
 */
export const manageAlertsTexts = pageTexts('cardAlertsLanding', {
  title: text('card-alerts-manage-alerts-title', 'Manage alerts'),
  accountAlerts: text('card-alerts-account-alerts-button', 'Account alerts', 'Continue to review account alerts'),
  history: text('card-alerts-history-button', 'Alerts history', 'Continue to review alerts history'),
});

/**
 * Both edit buttons show just "Edit", so their third arguments are what tells email and phone
 * apart when heard. The visible confirm label is shared in the same way, and each contact has its
 * own spoken version. The email one reuses the id of the visible label and differs from it only by
 * the helper, spokenCta instead of cta, while the phone one has an id of its own. Turning one
 * helper into the other would therefore change which text is meant.
 */
export const alertContactTexts = pageTexts('cardAlertsLanding', {
  heading: text('card-alerts-description', 'Alerts will be sent to:'),
  email: text('card-alerts-email-title', 'Email:'),
  edit: text('card-alerts-edit-text', 'Edit'),
  editEmail: text('card-alerts-email-edit-text', 'Edit', 'Edit your email address on file for alerts'),
  phone: text('card-alerts-phone-number-title', 'Text:'),
  editPhone: text('card-alerts-phone-number-edit-text', 'Edit', 'Edit your mobile phone number on file for alerts'),
  noPhone: text('card-alerts-no-phone-number-on-file', 'No phone number on file'),
  notConfirmed: text('card-alerts-not-confirmed-text', 'Not confirmed:'),
  notConfirmedIcon: image(
    'card-alerts-immediate-action-required-image',
    'assets/images/icons/icon-red-alert-immediate-action-required.png',
  ),
  confirm: cta('card-alerts-confirm-cta', 'Confirm'),
  spokenConfirmEmail: spokenCta('card-alerts-confirm-cta', 'Confirm your email address'),
  spokenConfirmPhone: spokenCta('card-alerts-confirm-phone-cta', 'Confirm your phone number.'),
});

/**
 * The visible status is only "on" or "off". The longer phrase adds what selecting it does, which
 * is the opposite of the present state: the text for "on" offers to turn the alert off.
 */
export const accountAlertsTexts = pageTexts('cardAlertsManage', {
  title: text('card-alerts-account-alerts-title', 'Account alerts'),
  heading: text('card-alerts-account-alerts-sub-title', 'Set alerts for the following:'),
  on: text('card-alerts-status-on', 'on', 'This alert is on now. Select to turn it off.'),
  off: text('card-alerts-status-off', 'off', 'This alert is off now. Select to turn it on.'),
});

/** What each alert is about, by its type. */
export const alertTitles = pageTexts('cardAlertsUpdate', {
  purchaseExceeds: text('card-alerts-title-purchase-exceeds', 'Set alert for purchases above your chosen limit'),
  withinCreditLimit: text(
    'card-alerts-title-within-credit-limit',
    'Set alert for being within this dollar amount of credit limit',
  ),
  exceedsCreditLimit: text('card-alerts-title-exceeds-credit-limit', 'Set alert for at or above your credit limit '),
  onlineByPhone: text(
    'card-alerts-title-online-by-phone',
    'Set alert for purchases made without presenting your physical card (online, phone, in-app, digital wallet, etc.)',
  ),
  purchaseOutsideUS: text('card-alerts-title-purchase-outside-us', 'Set alert for purchases made outside the U.S.'),
});

/**
 * Only two of the alert types in alertTitles have an amount to enter, and they use the same keys
 * there and here, purchaseExceeds and withinCreditLimit. The other three have no entry, so a
 * lookup by alert type has to allow for a missing one. The minimum of $1 is written into the
 * message itself: if the accepted minimum changes, this wording must change with it.
 */
export const alertAmountTexts = pageTexts('cardAlertsUpdate', {
  label: text('card-alerts-label-enter-amount', 'Enter amount'),
  purchaseExceeds: spokenText(
    'edit-text-purchase-exceeds',
    'Enter amount to set alert for purchases above your chosen limit',
  ),
  withinCreditLimit: spokenText(
    'edit-text-within-credit-limit',
    'Enter amount to set alert being within this dollar amount of credit limit',
  ),
  tooLow: text('card-alerts-label-min-amount', 'You must enter at least $1'),
});

/**
 * These are the visible names of the two delivery ways. What is heard for their boxes depends on
 * the checked state and on whose alert it is, and comes from the two groups of box texts that
 * follow.
 */
export const alertChannelTexts = pageTexts('cardAlertsUpdate', {
  heading: text('card-alerts-label-receive-alert', 'Receive alert via:'),
  email: text('card-alerts-email-title', 'Email'),
  text: text('card-alerts-phone-number-title', 'Text'),
});

/** What a screen reader says for the boxes of the cardholder's own alerts. */
export const ownAlertBoxTexts = pageTexts('cardAlertsUpdate', {
  emailOn: spokenText('card-alerts-email-check', 'Checked - De-select if you don’t want to receive alert via email'),
  emailOff: spokenText('card-alerts-email-uncheck', 'Unchecked - Select to receive alert via email'),
  textOn: spokenText('card-alerts-mobile-check', 'Checked - De-select if you don’t want to receive alert via text'),
  textOff: spokenText('card-alerts-mobile-uncheck', 'Unchecked - Select to receive alert via text'),
});

/** What a screen reader says for the boxes of an authorized buyer's alerts. */
export const buyerAlertBoxTexts = pageTexts('cardAlertsUpdate', {
  emailOn: spokenText(
    'card-alerts-auth-buyer-email-check',
    'Checked - De-select if you don’t want to receive alert via email for authorized buyer purchases.',
  ),
  emailOff: spokenText(
    'card-alerts-auth-buyer-email-uncheck',
    'Unchecked - Select to receive alert via email for authorized buyer purchases.',
  ),
  textOn: spokenText(
    'card-alerts-auth-buyer-mobile-check',
    'Checked - De-select if you don’t want to receive alert via text for authorized buyer purchases.',
  ),
  textOff: spokenText(
    'card-alerts-auth-buyer-mobile-uncheck',
    'Unchecked - Select to receive alert via text for authorized buyer purchases.',
  ),
});

/**
 * The toggle has one spoken text for each state, and each names both the state and the effect of
 * selecting it, so choose by the present state and not by the one being switched to. The note
 * matters for the boxes as well: alerts about a buyer's purchases go to the primary cardholder's
 * contacts, not to the buyer.
 */
export const buyerAlertTexts = pageTexts('cardAlertsUpdate', {
  question: text('card-alerts-title-authorized-buyers', 'Set alerts for your authorized buyers?'),
  toggleOn: spokenText(
    'card-alerts-auth-buyer-toggle-on',
    'Toggled on - You’ve set alerts of your authorized buyers. Select to turn off alerts.',
  ),
  toggleOff: spokenText(
    'card-alerts-auth-buyer-toggle-off',
    'Toggled off - You haven’t set alerts for your authorized buyers. Select to turn on alerts.',
  ),
  note: text(
    'card-alerts-body-authorized-buyers',
    'All Authorized Buyers alerts are sent to the primary cardholder’s email and/or mobile number on file.',
  ),
  openBuyer: spokenText('card-alerts-auth-buyer-dropdown', 'Select the dropdown to choose an authorized buyer'),
});

/**
 * The button's visible and spoken texts share one id and are kept apart by their helpers, cta and
 * spokenText. The title "Please make a selection" is general enough for both messages below it:
 * noAmount for an alert turned on without an amount, noChannel for one with no delivery method
 * chosen.
 */
export const saveAlertTexts = pageTexts('cardAlertsUpdate', {
  save: cta('card-alerts-cta-save-changes', 'Save changes'),
  spokenSave: spokenText('card-alerts-cta-save-changes', 'Save changes to your account alert'),
  saved: text('card-alerts-success-message', 'Changes successfully saved.'),
  incomplete: text('card-alerts-title-error-validation', 'Please make a selection'),
  noAmount: text(
    'card-alerts-message-error-amount',
    'You must enter an amount in order to turn on this alert.<br><br>Please enter an amount and select “Save changes” to confirm.',
  ),
  noChannel: text(
    'card-alerts-message-error-delivery',
    'You must choose one or more delivery methods for changes to be saved',
  ),
});

// Why an alert cannot go out that way yet, and the way to change that.

export const unconfirmedEmailTexts = pageTexts('cardAlertsUpdate', {
  title: text('card-alerts-title-email-confirm', 'Email isn’t confirmed'),
  message: text('card-alerts-message-email-confirm', 'To receive alerts please confirm your email address.'),
  goOn: cta('card-alerts-cta-confirm', 'Confirm'),
  spokenGoOn: spokenCta('card-alerts-cta-confirm-email', 'Continue to the email verification screen'),
});

/**
 * Has the same four keys as unconfirmedEmailTexts, so one prompt can show either. Both visible
 * buttons use the id card-alerts-cta-confirm, so new wording under that id has to suit email and
 * phone alike. Only the spoken text says which verification screen comes next.
 */
export const unconfirmedPhoneTexts = pageTexts('cardAlertsUpdate', {
  title: text('card-alerts-title-phone-confirm', 'Phone isn’t confirmed'),
  message: text('card-alerts-message-phone-confirm', 'To receive alerts please confirm your phone number.'),
  goOn: cta('card-alerts-cta-confirm', 'Confirm'),
  spokenGoOn: spokenCta('card-alerts-cta-confirm', 'Continue to the phone verification screen'),
});

/**
 * Differs from the unconfirmed phone in that there is no number to verify yet. The button
 * therefore leads to the More tab, where a number can be entered, and the message asks for both
 * steps: provide and confirm.
 */
export const noPhoneTexts = pageTexts('cardAlertsUpdate', {
  title: text('card-alerts-title-no-phone', 'No phone number on file'),
  message: text('card-alerts-message-no-phone', 'To receive text alerts please provide and confirm your phone number.'),
  goOn: cta('card-alerts-cta-update-now', 'Update now'),
  spokenGoOn: spokenCta('card-alerts-cta-update-now', 'Continue to the More tab to update your phone number'),
});

/**
 * Kept apart from the three prompts because closing is worded alike whatever the reason for the
 * prompt.
 */
export const closeAlertPromptTexts = pageTexts('cardAlertsUpdate', {
  close: spokenCta('close-alert-dialog-cta', 'Close the dialog'),
});

/**
 * The span of 60 days is spelled out twice, in the empty message and in the description. Change
 * both together, and only along with the span of history that is really listed.
 */
export const alertHistoryTexts = pageTexts('cardAlertsHistory', {
  title: text('card-alerts-history-title', 'Alert history'),
  noAlerts: text('card-alerts-history-no-alerts', 'You have no alerts from the past 60 days'),
  description: text(
    'card-alerts-history-desc',
    'This displays your past 60 days of alerts and is updated on a daily basis.',
  ),
  heading: text('card-alerts-history-list-title', 'RECENT ACTIVITY'),
  loadMore: text('card-alerts-history-load-more-cta', 'Load more alerts'),
});

/**
 * Built with html because the note contains paragraphs and a link. Its id is that of the title in
 * alertTermsTexts without the ending, under the same page name.
 */
export const alertNoteTexts = pageTexts('cardAlertsLanding', {
  note: html(
    'card-alerts-terms-and-conditions',
    '<p><b>Please note:</b></p>\n<p>Message and data rates may apply. Text HELP for assistance and STOP to opt out.</p><p>&nbsp;</p><p>Need further details? <a href="/AlertsFAQ.html" title="Select to learn more about alerts ">Learn more.</a></p>',
  ),
});
