import { AlertPreferences } from './data/alertPreferences';
import { type ReasonCode, ReplaceCardEntry } from './data/replaceCards';

const reason: ReasonCode = 'lostAndStolen';

/** By path: what the pages are shown with in tests. */
export const cardServicesExtras = {
  '/settings/alerts/account/update': {
    type: 'purchaseExceeds',
    preferences: AlertPreferences.decode({
      systemAlerts: { authBuyerAlerts: [{ alertType: 'purchaseExceeds' }] },
      authBuyers: [{ accountEndingIn: '7730', authSeqNo: 1, firstName: 'Paul', lastName: 'Roe' }],
    }),
  },
  '/settings/replace-card/replace-card-main/confirmation': {
    card: { ...ReplaceCardEntry.empty, name: 'Jane Roe', lastFourDigitsOfAccountId: '4821' },
    reason,
  },
  '/settings/replace-card/success': { reason, isAnotherAllowed: true },
};
