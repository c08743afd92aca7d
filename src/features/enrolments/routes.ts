import type { Route } from '@/navigation/Route';
import { AccountVantelPage } from './screens/AccountVantelPage';
import { PaperlessStatementsPage } from './screens/PaperlessStatementsPage';

export const enrolmentsRoutes: Route[] = [
  { path: '/settings/authorized-buyers', title: 'Authorized Buyers' },
  { path: '/settings/authorized-buyers/add', title: 'Add an authorized buyer' },
  { path: '/settings/authorized-buyers/add/success', title: 'Authorized buyer added', needsExtra: true },
  { path: '/settings/paperless', page: () => PaperlessStatementsPage },
  { path: '/settings/account-vantel-pro', page: () => AccountVantelPage },
];
