import type { Route } from '@/navigation/Route';

const center = '/settings/secure-message-center';

export const messagesRoutes: Route[] = [
  { path: center, title: 'Secure Message Center' },
  { path: `${center}/new-message`, title: 'New message' },
  { path: `${center}/message`, title: 'Message', needsExtra: true },
  { path: `${center}/message/reply`, title: 'Reply' },
];
