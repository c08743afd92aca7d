/*
 * Holds the wording around writing a secure message: the form, the dialog after sending, the
 * attachments and the reasons why a file is turned down. The four groups share one page name,
 * secureMessageCenterCompose, and their entries pair a content key with built-in English wording.
 * Placeholders such as {{userMail}} and {{fileCount}} are still unfilled here, so whoever shows
 * such a text has to supply the value. Numbers like 1,000 characters or 5mb are mere words:
 * changing them changes no limit. The only logic is messageSubjects, which turns the
 * comma-separated subjects text into the list to choose from.
 */
import { cta, html, pageTexts, spokenCta, spokenImage, spokenText, text } from '@/content/pageTexts';

/**
 * Used twice: as the built-in wording of the subjects entry, and as the list that messageSubjects
 * falls back on. The comma is the separator, so a subject can't contain one: "Closing, opening an
 * account" would become two choices. Nor should a space follow a comma, because the parts are not
 * trimmed and the space would stay at the front of the subject. The order here is the order in
 * which the fallback offers them.
 */
const subjects =
  'Fraud,Late fees or finance charges,Lost or stolen cards,Payments,Refund Check Request,Request new or additional cards,Change due date,Transaction information,Transaction refunds,Statements,Account responsibility,Account status,Annual percentage rate,Closing or opening an account,Credit bureau reporting,Other,Third party merchandise partners,Website or mobile account center questions,Account vantel debt cancellation,Communication preferences';

/** Of whatever people write to the bank, new or as an answer. */
export const composeTexts = pageTexts('secureMessageCenterCompose', {
  title: text('smc-compose-new-message', 'New Message'),
  subject: text('smc-compose-subject', 'Subject'),
  selectSubject: text('smc-compose-select-subject', 'Select Subject', 'Select a subject for your secure message'),
  /** One text with commas between them. */
  subjects: text('smc-compose-subject-drop-down-list', subjects),
  yourMessage: text('smc-compose-your-message', 'Your message'),
  enterMessage: text(
    'smc-compose-enter-message-here',
    'Enter your message here',
    'Enter your secure message, up to 1,000 characters.',
  ),
  charactersRemaining: text('smc-compose-characters-remaining', 'characters remaining'),
  spokenCharactersRemaining: spokenText(
    'smc-compose-enter-message-remaining-characters',
    'You have {{charactersCount}} characters remaining.',
  ),
  send: text('smc-compose-send-message', 'Send message', 'Select to send your message'),
  cancel: text('smc-compose-cancel', 'Cancel', 'Cancel and return to Secure Message Center home'),

  bothMissingTitle: text('smc-compose-message-incomplete-sub-msg-title', 'Subject and message missing'),
  bothMissing: text(
    'smc-compose-message-incomplete-description-subject-message',
    'You must select a subject from the dropdown menu and enter your message before submitting.',
  ),
  subjectMissingTitle: text('smc-compose-message-incomplete-description-subject-title', 'Subject is missing'),
  subjectMissing: text(
    'smc-compose-message-incomplete-description-subject',
    'You forgot to pick a subject. Please select a subject before submitting.',
  ),
  messageMissingTitle: text('smc-compose-message-incomplete-description-message-title', 'Message is missing'),
  messageMissing: text(
    'smc-compose-message-incomplete-description-message',
    'You didn’t include your message. Please enter your message before submitting.',
  ),
  outcomeUnknown: text(
    'smc-compose-outcome-unknown',
    'We don’t know yet whether your message was sent. Please check your messages before you send it again.',
  ),
});

/** Of the dialog that says that a message has arrived. */
export const messageSentTexts = pageTexts('secureMessageCenterCompose', {
  title: text('smc-compose-your-message-was-sent', 'Your message was sent'),
  description: text('smc-compose-allow-upto-48-hours', 'Please allow up to 48 hours for a response.'),
  whereToAnswer: html(
    'smc-compose-sent-confirmation-desc-text',
    '<p>We\'ll get back to you at <b>{{userMail}}</b>. If that email is wrong, please <a href="/EditYourEmail.html" title="Select to continue to the edit your email screen">update it now</a>.</p>',
  ),
  done: cta('smc-compose-confirm-done-cta', 'Done', 'Close the message sent dialog'),
  close: spokenCta('smc-compose-confirm-success-close-cta', 'Close the success message'),
});

/** Of the files that go along. */
export const attachmentTexts = pageTexts('secureMessageCenterCompose', {
  title: text('smc-compose-attach-upto-five-files', 'Attach up to {{fileCount}} files (optional)'),
  help: spokenImage(
    'smc-compose-icon-question-mark',
    'Select the question mark to learn more about acceptable file formats',
  ),
  formatsTitle: text('smc-compose-accepted-formats-text', 'Acceptable file formats:'),
  formats: text('smc-compose-accepted-formats-desc-text', 'BMP, DOC, DOCX, JPG, JPEG, PDF, XLS, XLSX, and PNG.'),
  closeHelp: spokenText('smc-compose-icon-question-mark-close', 'Close additional information about attaching files'),

  selectFile: text('smc-compose-select-file', 'Select file', 'Select to choose a file to attach'),
  addAnother: text('smc-compose-add-another', 'Add another'),
  available: text('smc-compose-size-available', 'available'),
  megabytes: text('smc-compose-size-in-megabyte', 'mb'),
  camera: text('smc-compose-attachment-take-photo-android', 'Camera'),
  spokenCamera: spokenText('smc-compose-attachment-take-photo', 'Select to take a photo to attach'),
  gallery: text('smc-compose-attachment-photo-library-android', 'Gallery'),
  spokenGallery: spokenText(
    'smc-compose-attachment-photo-library',
    'Select to choose a photo or video from your photo library',
  ),
  documents: text('smc-compose-attachment-browse-android', 'Documents'),
  closeSources: spokenText('smc-compose-attachment-cancel', 'Cancel and return to new message screen'),

  remove: spokenCta('smc-compose-attachment-close-cta-text', 'Remove the selected image'),
  removeTitle: text('smc-delete-attachment-title', 'Remove attachment?'),
  removeQuestion: text(
    'smc-delete-attachment-description',
    'Are you sure you want to remove {{fileName}} from your message?',
  ),
  confirmRemoval: cta('smc-delete-attachment-dialog-cta', 'Remove', 'Continue to remove attachment'),
  keep: spokenText('smc-delete-attachment-dialog-close-cta', 'Close the remove attachment dialog'),
});

/** Why a file cannot go along. */
export const attachmentErrorTexts = pageTexts('secureMessageCenterCompose', {
  sizeLimitTitle: text('smc-compose-error-msg-title', "We couldn't attach those files"),
  sizeLimit: text(
    'smc-compose-error-msg-size-limit',
    'You can only attach up to 5mb. Please attach files less than 5mb and try again.',
  ),
  invalidFormatTitle: text('smc-compose-unsupported-file-error-title-text', "That kind of file won't work"),
  invalidFormat: text(
    'smc-compose-unsupported-file-error-desc-text',
    'Try adding a new file or send your message without the attachment. Accepted file formats: BMP, DOC, DOCX, JPG, JPEG, PDF, XLS, XLSX, and PNG.',
  ),
  duplicateFileTitle: text('smc-compose-error-msg-duplicate', 'Oops same file attached twice'),
  duplicateFile: text('smc-compose-error-msg-duplicate-desc', 'Please remove the duplicate file and try again.'),
  systemErrorTitle: text('smc-compose-system-file-error-title-text', "We can't add those files"),
  systemError: text(
    'smc-compose-system-file-error-title-description',
    "We can't add those attachments right now because of a system problem. Send your message without an attachment or try again later.",
  ),
});

/** Nobody can write without one, so an emptied list is none. */
export function messageSubjects(): string[] {
  // Splitting an empty text gives one empty string, not an empty list, so blank parts have to go
  // before the length says anything. The trim only decides what stays and does not change it:
  // "Fraud,, Payments" gives "Fraud" and " Payments", with the space kept. Duplicates stay too,
  // and so does the order. The text is read again at each call, so a caller that keeps the result
  // keeps the subjects of that moment.
  const offered = composeTexts.subjects.split(',').filter(subject => subject.trim());
  // A text of nothing but commas and spaces, such as " , ,", leaves no parts and so leads to the
  // built-in list. That one skips the filter because none of its parts is blank; keep it so when
  // editing it, or an empty choice gets through. Either way the caller gets a new array and may
  // change it without touching the shared text.
  return offered.length > 0 ? offered : subjects.split(',');
}
