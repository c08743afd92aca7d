/*
 * Holds made-up arguments for the pages that cannot open without them, keyed by route path. Both
 * activation paths share one object, and both replacement pages share one reason. The alert
 * preferences are built with decode from a partial object, so the page gets a decoded record.
 */
import type { AdditionalCardActivationArgs } from '@/navigation/destinations/CardActivationRoutes';
import { AlertPreferences } from './data/alertPreferences';
import { type ReasonCode, ReplaceCardEntry } from './data/replaceCards';

/**
 * The written type checks the value against the names of ReasonCode and keeps it from widening to
 * string in the objects below.
 */
const reason: ReasonCode = 'lostAndStolen';

const buyers: AdditionalCardActivationArgs = {
  card: {
    cardNumber: '4111111111114821',
    expirationDate: '1230',
    zipCode: '04101',
    identificationType: 'ssn',
    identificationNumber: '6789',
  },
  holderName: 'Jane Roe',
  hasOnlineAccess: true,
  buyerCards: [{ name: { firstName: 'Paul', lastName: 'Roe' }, authSeqNo: 1 }],
};

/** By path: what the pages are shown with in tests. */
export const cardServicesExtras = {
  '/card-activation/additional-card-activation': buyers,
  '/settings/card-activation/additional-card-activation': buyers,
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
