import { showTodaysWords } from '@/components/consent/showTodaysWords';
import type { Route } from '@/navigation/Route';
import { AccountVantelPage } from './screens/AccountVantelPage';
import { AddAuthorizedBuyerPage } from './screens/AddAuthorizedBuyerPage';
import { AuthorizedBuyerConfirmationPage } from './screens/AuthorizedBuyerConfirmationPage';
import { AuthorizedBuyersPage } from './screens/AuthorizedBuyersPage';
import { PaperlessStatementsPage } from './screens/PaperlessStatementsPage';

export const enrolmentsRoutes: Route[] = [
  { path: '/settings/authorized-buyers', page: () => AuthorizedBuyersPage },
  { path: '/settings/authorized-buyers/add', page: () => AddAuthorizedBuyerPage },
  { path: '/settings/authorized-buyers/add/success', page: () => AuthorizedBuyerConfirmationPage, needsExtra: true },
  {
    path: '/settings/paperless',
    page: () => PaperlessStatementsPage,
    prepare: () => showTodaysWords('electronicDocuments'),
  },
  {
    path: '/settings/account-vantel-pro',
    page: () => AccountVantelPage,
    prepare: () => showTodaysWords('paymentProtection'),
  },
];
