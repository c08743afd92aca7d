import type { Route } from '@/navigation/Route';
import { ComposeMessagePage } from './screens/ComposeMessagePage';
import { MessageDetailPage } from './screens/MessageDetailPage';
import { SecureMessageCenterPage } from './screens/SecureMessageCenterPage';

const center = '/settings/secure-message-center';

export const messagesRoutes: Route[] = [
  { path: center, page: () => SecureMessageCenterPage },
  { path: `${center}/new-message`, page: () => ComposeMessagePage },
  { path: `${center}/message`, page: () => MessageDetailPage, needsExtra: true },
  { path: `${center}/message/reply`, page: () => ComposeMessagePage },
];
