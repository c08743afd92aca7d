import type { ActionDetails } from '@/analytics/ActionDetails';
import { AdobeAnalyticsServices } from '@/analytics/AdobeAnalyticsServices';

/** By these names the bank's measurements know the two steps of redeeming money. */
export const choicePage = 'Rewards Redeem';
export const depositPage = 'Rewards Direct Deposit Redeem Page';

export const trackRedemption = (page: string, action: string, details: ActionDetails = {}) =>
  AdobeAnalyticsServices.adobeTrackAction(page, action, { loggedIn: true, ...details });

/** Tells the bank what people do on all other pages of the rewards. */
export const trackRewards = (action: string, details?: ActionDetails) => trackRedemption('Rewards', action, details);
