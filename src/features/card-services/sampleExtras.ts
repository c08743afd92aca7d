import { AlertPreferences } from './data/alertPreferences';

/** By path: what the pages are shown with in tests. */
export const cardServicesExtras = {
  '/settings/alerts/account/update': {
    type: 'purchaseExceeds',
    preferences: AlertPreferences.decode({
      systemAlerts: { authBuyerAlerts: [{ alertType: 'purchaseExceeds' }] },
      authBuyers: [{ accountEndingIn: '7730', authSeqNo: 1, firstName: 'Paul', lastName: 'Roe' }],
    }),
  },
};
