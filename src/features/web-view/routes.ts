import type { Route } from '@/navigation/Route';

const load = async () => (await import('./screens/WebViewPage')).WebViewPage;

export const webViewRoutes: Route[] = [
  { path: '/web-view', load, needsExtra: true },
  {
    path: '/settings/privacy-policies-terms/web-view',
    load,
    name: 'Terms & Conditions Details',
    needsExtra: true,
  },
];
