import { cta, image, pageTexts, spokenText, text } from '@/content/pageTexts';

/** Of a conversation. */
export const messageDetailTexts = pageTexts('secureMessageCenterMessageDetailPage', {
  back: spokenText('smc-detail-main-back-button', 'Return to Secure Message Center home'),
  delete: spokenText('smc-detail-delete-message-dialog', 'Select to open delete message dialog'),
  heading: text('smc-detail-heading', 'SECURE MESSAGE'),
  reply: cta('smc-detail-reply-cta', 'Reply', 'Reply to message'),
  messageId: text('smc-detail-messageID', 'Message ID:'),
  to: text('smc-detail-to', 'To:'),
  from: text('smc-detail-from', 'From:'),
  date: text('smc-detail-date', 'Date:'),
  openAttachment: spokenText('smc-detail-open-attachment', 'Select to open the attachment'),
  attachmentIcon: image('icon-attachment-paper-clip1', 'assets/images/icons/Paperclip.png'),
  reviewAttachment: text('smc-detail-review-attachment', 'Review attachment'),
});

/** Of an answer that is being written. */
export const replyTexts = pageTexts('secureMessageCenterMessageDetailPage', {
  yourMessage: text('smc-detail-reply-text', 'Your message'),
  charactersRemaining: text('smc-detail-reply-characters', ' characters remaining'),
  send: cta('smc-detail-send-cta', 'Send message', 'Click to send message'),
  cancel: cta('smc-detail-cancel-cta', 'Cancel'),
});
