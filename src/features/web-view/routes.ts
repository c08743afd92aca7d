import type { Route } from '@/navigation/Route';
import { WebViewPage } from './screens/WebViewPage';

export const webViewRoutes: Route[] = [
  { path: '/web-view', page: () => WebViewPage, needsExtra: true },
  {
    path: '/settings/privacy-policies-terms/web-view',
    page: () => WebViewPage,
    name: 'Terms & Conditions Details',
    needsExtra: true,
  },
];
