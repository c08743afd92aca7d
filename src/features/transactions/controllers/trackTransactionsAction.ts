import { AdobeAnalyticsServices } from '@/analytics/AdobeAnalyticsServices';

/** Tells the bank how people find their transactions. */
export const trackTransactionsAction = (actionName: string) =>
  AdobeAnalyticsServices.adobeTrackAction('Transactions and Statements', actionName, { loggedIn: true });
