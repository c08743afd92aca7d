import { cta, image, pageTexts, spokenText, text } from '@/content/pageTexts';

/** Of the list of messages. */
export const messageCenterTexts = pageTexts('secureMessageCenterLandingPage', {
  title: text('smc-title-text', 'Secure Message Center'),
  description: text('smc-message-copy', "Send us a secure message and we'll reply within 48 hours."),
  newMessage: cta('smc-new-message-cta', 'New message'),
  listTitle: text('smc-new-message-label', 'MESSAGES'),
  unreadCount: spokenText('smc-unread-landing-message-count-at', 'You have {{count}} unread messages.'),
  noMessages: text('smc-no-message-copy', "You don't have any conversations. Tap 'New message' to start one."),
  purgeNote: text('smc-old-message-copy', 'Secure messages are deleted after {{purgeDays}} days.'),
  from: text('smc-from', 'From: {{sender}}'),
  yesterday: text('smc-yesterday', 'Yesterday'),
  openMessage: text('smc-description', 'Select to open message'),
  readIcon: image('icon_msg_read', 'assets/images/icons/icon_msg_read.png'),

  select: cta('smc-select-cta', 'Select', 'Continue to the message'),
  done: cta('smc-done-cta', 'Done'),
  deleteSelected: cta('smc-delete-cta', 'Delete ({{count}})'),
});

/** Of the question before messages are deleted, and of what is said afterwards. */
export const deletionTexts = pageTexts('secureMessageCenterLandingPage', {
  title: text('smc-delete-title', 'Delete message'),
  question: text('smc-delete-description', 'Are you sure you want to delete this message?'),
  questionForMany: text('smc-delete-multiple-description', 'Are you sure you want to delete these messages?'),
  delete: cta('smc-delete-dialog-cta', 'Delete'),
  cancel: cta('smc-cancel-dialog-cta', 'Cancel'),
  successTitle: text('smc-alert-title', 'Success!'),
  success: text('smc-alert-description', 'Your {{message}} been deleted.'),
  one: text('smc-message-count-single', 'message has'),
  many: text('smc-message-count-multiple', 'messages have'),
});
