import type { Route } from '@/navigation/Route';

/** The same pages exist in two tabs: a person who comes from the settings stays there. */
const managementRoutes = (tabPath: string): Route[] => {
  const path = `${tabPath}/manage-automatic-payment`;
  return [
    { path, title: 'Manage Autopay Page', needsExtra: true },
    { path: `${path}/automatic-payment`, title: 'Autopay - Step One' },
    { path: `${path}/add-auto-payment-source`, title: 'Add a payment source' },
    { path: `${path}/automatic-payment-confirmation`, title: 'You’re All Set Page', needsExtra: true },
  ];
};

export const automaticPaymentsRoutes: Route[] = [
  ...managementRoutes('/payment'),
  ...managementRoutes('/settings'),
  { path: '/payment/auto-pay-source', title: 'Payment source and date' },
];
