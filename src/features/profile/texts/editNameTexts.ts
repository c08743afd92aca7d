import { cta, html, options, pageTexts, text } from '@/content/pageTexts';

export const editNameTexts = pageTexts('editYourProfileNamePage', {
  title: text('profile-edit-name', 'Edit your name'),
  disclaimer: text('profile-name-disclaimer-text', 'If you make any changes, we will send you an updated card here:'),
  firstName: text('profile-first-name', 'First Name', 'Select to edit your first name'),
  middleInitial: text('profile-middle-initial-text', 'Middle initial', 'Select to edit your middle initial'),
  lastName: text('profile-last-name-text', 'Last Name', 'Select to edit your last name'),
  suffix: text('profile-suffix-text', 'Suffix (optional)'),
  selectSuffix: text('profile-name-select-suffix', 'Select suffix', 'Select your optional suffix'),
  suffixes: options('profile-name-select-suffix-dropdown-list', [
    { value: '', label: 'Select suffix' },
    { value: 'I', label: 'I', spokenLabel: 'The First' },
    { value: 'II', label: 'II', spokenLabel: 'The Second' },
    { value: 'Jr.', label: 'Jr.', spokenLabel: 'Junior' },
    { value: 'Sr.', label: 'Sr.', spokenLabel: 'Senior' },
  ]),
  reason: text('profile-name-change-reason-text', 'Reason for name change', 'Select your reason for name change'),
  selectReason: text('edit-name-select-reason-text', 'Select Reason'),
  firstNameError: text('profile-first-name-error', 'Please enter your first name without number or special characters'),
  lastNameError: text('profile-last-name-error', 'Please enter your last name without number or special characters'),
  reasonError: text('reason-for-name-change', 'Please select a reason for your name change'),
  outcomeUnknown: text(
    'profile-name-outcome-unknown',
    'We don’t know yet whether your name was changed. Please look at your profile again later.',
  ),
  submit: cta('profile-edit-name-submit-cta', 'Submit', 'Submit your name change'),
  cancel: cta('profile-edit-name-cancel-cta', 'Cancel', 'Cancel updating your name'),
});

/** The bank gets the reason in these words. */
export const nameChangeReasons = pageTexts('editYourProfileNamePage', {
  divorce: text('profile-divorce-text', 'Divorce'),
  legalNameChange: text('profile-legal-name-change-text', 'Legal Name Change'),
  marriage: text('profile-marriage-text', 'Marriage'),
  misspelling: text('profile-misspelling-text', 'Misspelling'),
  titleInitialSuffix: text('profile-title-initial-suffix-text', 'Title/Initial/ Suffix'),
});

export const nameSavedTexts = pageTexts('editYourNameConfirmationPage', {
  title: text('profile-name-change-request-text', 'You successfully updated your last name'),
  information: html(
    'name-change-request-information-html-text',
    '<p>You should get your new card within two weeks. You can find a receipt for your request in <a href="/SmcCompose" title="Go to Secure Message Center">Secure Message Center</a><span class="tesselmobile">.</span></p>',
  ),
  done: cta('profile-done-cta', 'Done', 'Select Done to Continue'),
  saved: text('profile-saved-text', 'We saved your name change.'),
  /** Above other changes of the profile, too. */
  success: text('profile-success-text', 'Success!'),
});
