import { router } from '../Router';

export interface MessageDetailRouteArgs {
  /** Missing when the thread of the message was not found. */
  messageIds?: readonly string[];
  threadId: string;
}

const path = '/settings/secure-message-center';

export const SecureMessageRoutes = {
  goToSecureMessageCenter: () => router.go(path),
  goToNewSecureMessage: () => router.go(`${path}/new-message`),
  goToSecureMessageDetail: (args: MessageDetailRouteArgs) => router.go(`${path}/message`, args),
};
