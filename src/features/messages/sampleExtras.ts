/** By path: what the pages are shown with in tests. The id is that of the sandbox's unread message. */
export const messagesExtras = {
  '/settings/secure-message-center/message': { threadId: '', messageIds: ['9007199254741000001'] },
};
