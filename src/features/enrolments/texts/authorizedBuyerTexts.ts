import { cta, html, image, pageTexts, spokenCta, spokenText, text } from '@/content/pageTexts';

const callUs =
  'Customer Care at <a title="Select to call" href="tel:/clientCsPhone">{{clientCsPhone}}</a> (TDD/TTY: <a title="Select to call" href="tel:/bankPhoneTddTty">{{bankPhoneTddTty}}</a>).';
const removal = `To remove an authorized buyer from your account, please send us a message through <a title="Continue to Secure Message Center" href="/SmcCompose.html">Secure Message Center</a> or call ${callUs}`;
const notEligible = `<p>You’re not currently eligible to add an authorized buyer. If you need help, send us a message through <b><a href="/SmcCompose.html">Secure Message Center</a></b> or contact ${callUs}</p>`;

export const authorizedBuyerTexts = pageTexts('authBuyersMainPage', {
  title: text('auth_buyers_title', 'Authorized buyers'),
  none: text(
    'auth-buyers-desc',
    'You don’t have any authorized buyers on your card. Add one to get started. You can have a maximum of four authorized buyers.\n\nAs the primary cardmember, you are financially responsible for all balances on your account.',
  ),
  some: text(
    'auth-buyers-details-desc',
    'You can have a maximum of four authorized buyers on your account.\n\nAs the primary cardmember, you are financially responsible for all balances on your account.',
  ),
  learnMore: cta('auth-buyers-learn-more-cta', 'Learn more', 'Continue to learn more about authorized buyers'),
  add: cta('auth-buyers-add-cta', 'Add authorized buyer', 'Continue to review authorized buyer'),
  spokenAddFirst: spokenCta('add_auth_buyer_continue_button', 'Continue to add an authorized buyer'),
  disclosure: html('auth-buyers-disclosure-text', `<p>${removal}</p>`),
});

/** Why somebody cannot add a buyer. */
export const cannotAddBuyerTexts = pageTexts('authBuyersMainPage', {
  title: text('add_auth_buyer_can_not_add_error_title', 'You can’t add an authorized buyer right now'),
  notEligible: text('add_auth_buyer_can_not_add_due_address_change', notEligible),
  tooNew: html('add_auth_buyer_too_new_can_not_add_error_desc', notEligible),
  addressChanged: html('add_auth_buyer_can_not_add_error_desc', notEligible),
});

export const buyersLearnMoreTexts = pageTexts('authBuyersMainPage', {
  title: text('learnmore-authbuyers-header-title', 'Review authorized buyers'),
  message: html(
    'learnmore-authbuyers-html-content',
    `<p>As the primary cardmember, you are financially responsible for all balances on your account including transactions made by your authorized buyers. To learn more, please reference the <a title="Go to authorized buyers FAQs" href="/FAQs.html">Authorized Buyers Frequently Asked Questions (FAQs)</a><br><br>${removal}</p>`,
  ),
  close: cta('learnmore-authbuyers-close-cta', 'Close', 'Close authorized buyers dialog and return to main page'),
});

export const addBuyerTexts = pageTexts('authBuyersMainPage', {
  title: text('add_auth_buyer_title', 'Add authorized buyer'),
  description: text(
    'add-auth-buyers-details-desc',
    'You can have a maximum of four authorized buyers on your account.',
  ),
  personalInformation: text('add_auth_buyer_personal_info_title', 'Personal information'),
  firstName: text('add_auth_buyer_first_name_field', 'First Name', 'Enter your first name'),
  middleInitial: text('add_auth_buyer_middle_initial_field', 'Middle Initial', 'Enter your middle initial'),
  lastName: text('add_auth_buyer_last_name_field', 'Last Name', 'Enter your last name'),
  suffix: text('add_auth_buyer_suffix_text', 'Suffix (optional)'),
  chooseSuffix: text('add_auth_buyer_suffix_default', 'Select one', 'Select your suffix. This is optional'),
  dateOfBirth: text('add_auth_buyer_dob_field', 'Date of birth (mm/dd/yyyy)'),
  spokenDateOfBirth: spokenText('auth-buyers-date-field-text', 'Date of birth (mm/dd/yyyy)'),
  relationship: text('add_auth_buyer_relationship', 'How are they related to you?'),
  chooseRelationship: text(
    'add_auth_buyer_relationship_default',
    'Select relationship',
    'Select your relationship with the authorized buyer',
  ),
  continue: cta('add_auth_buyer_continue_button', 'Continue', 'Continue to add an authorized buyer'),
  cancel: text('add_auth_buyer_cancel_button', 'Cancel'),
  failureTitle: text('add_auth_buyer_failure_title', 'Error'),
  outcomeUnknown: text(
    'add_auth_buyer_outcome_unknown',
    'We don’t know yet whether your request was received. Please check your authorized buyers in a few days before you add this person again.',
  ),
});

export const addBuyerErrors = pageTexts('authBuyersMainPage', {
  firstName: text('add_auth_buyer_first_name_field_error', 'Please enter first name and try again.'),
  middleInitial: text('add_auth_buyer_middle_name_field_error', 'Please enter middle initial and try again.'),
  lastName: text('add_auth_buyer_last_name_field_error', 'Please enter last name and try again.'),
  dateOfBirth: text('add_auth_buyer_dob_field_error', 'Please enter a date of birth and try again.'),
  relationship: text('add_auth_buyer_relationship_field_error', 'Please select relationship and try again.'),
});

/** By the codes that the bank knows. */
export const suffixes = pageTexts('authBuyersMainPage', {
  JR: text('suffix-junior', 'Jr.'),
  I: text('suffix-one', 'I'),
  II: text('suffix-two', 'II'),
  SR: text('suffix-senior', 'Sr.'),
});

export const relationships = pageTexts('authBuyersMainPage', {
  CH: text('relation-child', 'Child'),
  NL: text('relation-non-liable-party', 'Non-Liable Party'),
  PT: text('relation-parent', 'Parent'),
  PR: text('relation-partner', 'Partner'),
  SP: text('relation-spouse', 'Spouse'),
});

export const buyerAddedTexts = pageTexts('authBuyerConfirmation', {
  title: html('auth-buyers-confirmation-title', '<p>We got your request to authorize this buyer.</p>'),
  congratulations: text('auth-buyers-congratulations-text', 'Congratulations!'),
  whenAdded: text(
    'auth-buyers-congratulations-message',
    'Your authorized buyer will appear on your account within the next 2-3 days.',
  ),
  description: html(
    'auth-buyers-confirmation-description',
    '<p>Their credit card will arrive at the primary card holder&rsquo;s address in the next two weeks.<br><br>As the primary cardmember, you are financially responsible for all balances on your account.</p>',
  ),
});

export const buyerAddedPageTexts = pageTexts('authBuyersMainPage', {
  picture: image('auth-buyer-confirmation-image-', 'assets/images/ui_images/fireworks.png'),
  done: cta('auth-buyers-done-cta', 'Done '),
  spokenDone: spokenCta('auth-buyers-success-done-cta', 'Return to previous screen'),
  addAnother: cta('add-another-buyer-cta', 'Add another buyer '),
});
