import { showTodaysWords } from '@/components/consent/showTodaysWords';
import type { Route } from '@/navigation/Route';
import { AddAutoPaySourcePage } from './screens/AddAutoPaySourcePage';
import { AutoPayConfirmationPage } from './screens/AutoPayConfirmationPage';
import { AutoPayPreferencesPage } from './screens/AutoPayPreferencesPage';
import { AutoPaySourcePage } from './screens/AutoPaySourcePage';
import { ManageAutoPayPage } from './screens/ManageAutoPayPage';

/** The same pages exist in two tabs: a person who comes from the settings stays there. */
const managementRoutes = (tabPath: string): Route[] => {
  const path = `${tabPath}/manage-automatic-payment`;
  return [
    { path, page: () => ManageAutoPayPage },
    { path: `${path}/automatic-payment`, page: () => AutoPayPreferencesPage },
    { path: `${path}/add-auto-payment-source`, page: () => AddAutoPaySourcePage },
    { path: `${path}/automatic-payment-confirmation`, page: () => AutoPayConfirmationPage, needsExtra: true },
  ];
};

export const automaticPaymentsRoutes: Route[] = [
  ...managementRoutes('/payment'),
  ...managementRoutes('/settings'),
  {
    path: '/payment/auto-pay-source',
    page: () => AutoPaySourcePage,
    needsExtra: true,
    prepare: () => showTodaysWords('autoPay'),
  },
];
