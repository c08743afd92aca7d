import { unreadMessageId } from '../../../sandbox/messageThreads';
import { testPages } from '../../../sandbox/testPages';
import { messagesRoutes } from './routes';

testPages(messagesRoutes, {
  '/settings/secure-message-center/message': { threadId: '', messageIds: [unreadMessageId] },
});
