import { cta, html, pageTexts, spokenText, text } from '@/content/pageTexts';

export const editPhoneTexts = pageTexts('editYourPhoneNumberPage', {
  title: text('edit-your-phone-num-title-text', 'Edit your phone numbers'),
  consent: text(
    'edit-your-phone-num-tcpa-content',
    'By providing your contact information, including any cellular or other phone numbers, you agree to be contacted regarding any of your Dravo Bank or Dravo Capital Bank accounts via calls to cell phones, text messages or telephone calls, including the use of artificial or pre-recorded message calls, and calls made via automatic telephone dialing systems, or via email.',
  ),
  requiredError: text('edit-your-phone-num-all-num-empty-text', 'Mobile phone number is required.'),
  tooShortError: text('edit-your-phone-num-num-less-than-10-text', 'Please enter your 10-digit phone number.'),
  repeatedError: text('edit-your-phone-num-same-num-text', 'The same phone number cannot be used more than once.'),
  invalidError: text('edit-your-phone-num-invalid-num-text', 'Please enter a valid phone number.'),
  submit: cta('edit-your-phone-num-next-cta', 'Next', 'Confirm to confirm your updated phone numbers'),
  cancel: cta('edit-your-phone-num-cancel-cta', 'Cancel', 'Cancel updating your phone numbers'),
  wrongCodeError: text(
    'confirm-phone-num-unique-incorrect-code-text',
    'You entered an invalid code. Please check your code and try again.',
  ),
  saved: html('edit-your-phone-num-success-desc-text', '<p>Your {{phoneType}} number has been updated.</p>'),
  removed: spokenText('edit-your-phone-num-removed-text', 'removed'),
  noChanges: text('edit-your-phone-num-no-changes-made-text', 'No changes were made.'),
});

/** What the fields are called, by the bank's names for the phones. */
export const phoneLabels = pageTexts('editYourPhoneNumberPage', {
  MOBILE: text('edit-your-phone-num-mobile-text', 'Mobile phone', 'Enter your new mobile phone number'),
  HOME: text('edit-your-phone-num-home-text', 'Home phone (Optional)', 'Enter your new home phone number'),
  WORK: text('edit-your-phone-num-work-text', 'Work phone (Optional)', 'Enter your new work phone number'),
  OTHER: text('edit-your-phone-num-other-text', 'Other phone (Optional)', 'Enter your new other phone number'),
});

/** The title for those who come from the card alerts. */
export const alertPhoneTexts = pageTexts('cardAlertsLanding', {
  title: text('card-alerts-check-your-phone-title', 'Check your phone'),
});

export const confirmPhoneTexts = pageTexts('confirmYourPhoneNumberPage', {
  title: text('check-your-mobile-phone-text', 'Check your mobile phone'),
  instruction: html(
    'check-your-mobile-phone-html-text',
    'We sent a confirmation code to the mobile number we have on file. Please enter the unique id code you received.',
  ),
  code: text('check-your-mobile-phone-unique-idcode-text', 'Unique ID code', 'Enter your unique ID code'),
  sendAgain: cta(
    'check-your-mobile-phone-didnt-receive-code-cta',
    "I didn't receive my code",
    'Select I didn’t receive my code to get another link sent to your phone number on file',
  ),
  timeLimit: text(
    'vid-instruction-in-phone-number-one',
    'You have up to 5 minutes to enter your one-time code before it expires.',
  ),
  newCode: text(
    'vid-instruction-in-phone-number-two',
    'If you request a new code, your previous code will be invalid.',
  ),
  sentTitle: text('check-your-mobile-phone-alert-inbox-text', 'Please check your inbox'),
  sent: html('check-your-mobile-phone-alert-message-sent-text', 'Message sent: <b>Your mobile number.</b>'),
});
