import { AlertBannerManager } from '@/components/alerts/AlertBannerManager';
import { controllerOf } from '@/core/scopes/useController';
import type { AttachmentErrorType } from '../data/attachments';
import { attachmentErrorTexts, composeTexts as texts } from '../texts/composeTexts';

// What is wrong with a message stands above its page, in sight from wherever it was noticed.

const page = 'secureMessageCenterCompose';

const show = (alertTitle: string, content: string) =>
  controllerOf(AlertBannerManager).addAlert({ page, alertType: 'importantAlert', alertTitle, content });

export const clearComposeAlerts = () => controllerOf(AlertBannerManager).removeAlertsOfPage(page);

export const showAttachmentError = (error: AttachmentErrorType) =>
  show(attachmentErrorTexts[`${error}Title`], attachmentErrorTexts[error]);

export function showMissingParts({ subject, content }: { subject: string; content: string }) {
  if (!subject && !content) show(texts.bothMissingTitle, texts.bothMissing);
  else if (!subject) show(texts.subjectMissingTitle, texts.subjectMissing);
  else show(texts.messageMissingTitle, texts.messageMissing);
}
