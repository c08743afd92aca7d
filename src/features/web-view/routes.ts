import type { Route } from '@/navigation/Route';

export const webViewRoutes: Route[] = [
  { path: '/web-view', title: 'Web page', needsExtra: true },
  {
    path: '/settings/privacy-policies-terms/web-view',
    title: 'Web page',
    name: 'Terms & Conditions Details',
    needsExtra: true,
  },
];
