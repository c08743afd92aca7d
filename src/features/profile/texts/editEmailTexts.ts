import { cta, html, pageTexts, spokenCta, text } from '@/content/pageTexts';

export const editEmailTexts = pageTexts('editYourProfileEmailPage', {
  title: text('profile-edit-email-text', 'Edit your email'),
  email: text('profile-email-text', 'New Email', 'Select to edit your email address'),
  emailAgain: text('profile-verify-email-text', 'Verify new email', 'Verify your new email address'),
  emailError: text('profile-email-error-text', 'Please enter a valid email address.'),
  emailAgainError: text('profile-re-enter-email-text', 'Please re-enter your email address.'),
  mismatchError: text('profile-email-match-text', 'Email address does not match.'),
  submitAccessibility: spokenCta('profile-email-next-cta', 'Select Next to continue'),
  cancelAccessibility: spokenCta('profile-email-cancel-cta', 'Select Cancel to return the Edit your profile screen'),
});

/** The editors keep some buttons of the e-mail pages with the address. */
export const emailButtonTexts = pageTexts('editYourProfileAddressPage', {
  submit: cta('profile-email-next-cta', 'Next'),
  cancelConfirmation: cta('profile-address-cancel-cta', 'Cancel'),
});

export const confirmEmailTexts = pageTexts('confirmYourEmailPage', {
  title: text('check-your-email-text', 'Check your email'),
  /** Says the same on the page and in the sheet for those who go on too soon. */
  followLink: html(
    'email-confirmation-error-dialog-desc',
    '<p>Please select the link in the email we sent to <strong>{{email address}}</strong> and return here to continue.</p>',
  ),
  comeBack: text(
    'check-your-email-label-text1',
    'Once you’ve followed the link, please return to this page and select Continue.',
  ),
  sendAgain: cta(
    'check-your-email-didnt-receive-code-cta',
    "I didn't get an email",
    'Select I didn’t get an email to have another link sent to your email on file',
  ),
  notConfirmedTitle: text('email-confirmation-error-dialog-title', 'Check your current email.'),
  closeNotConfirmed: cta('email-confirmation-error-dialog-continue-cta', 'Continue'),
});

/** Of the buttons below both confirmations, that of a phone, too. */
export const confirmationTexts = pageTexts('confirmYourEmailPage', {
  submit: cta('continue-to-confirm-email-cta', 'Continue', 'Continue to confirm your email'),
  cancel: cta('email-confirmation-cancel-cta', 'Cancel', 'Cancel and go back to the Manage alerts page'),
});

export const emailSavedTexts = pageTexts('secureMessageCenterCompose', {
  title: text('smc-compose-success', 'Your email address was successfully changed'),
  paperless: html(
    'smc-compose-your-email-has-updated',
    '<p>We encourage you to check if you’re enrolled in paperless statements by visiting More &gt; <a title="Paperless statements" href="/PaperlessEnrollmentPage.html">Paperless</a></p>',
  ),
});
