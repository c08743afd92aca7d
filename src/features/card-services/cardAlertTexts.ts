import { pageTexts, spokenText } from '@/content/pageTexts';

export const cardAlertTexts = pageTexts('cardAlertsUpdate', {
  cardAlertsAuthBuyerToggleOn: spokenText(
    'card-alerts-auth-buyer-toggle-on',
    'Toggled on - You’ve set alerts of your authorized buyers. Select to turn off alerts.',
  ),
  cardAlertsAuthBuyerToggleOff: spokenText(
    'card-alerts-auth-buyer-toggle-off',
    'Toggled off - You haven’t set alerts for your authorized buyers. Select to turn on alerts.',
  ),
});

/** What a screen reader says of the switch for the alerts of authorized buyers. */
export const authorizedBuyerAlertsToggleText = (isOn: boolean): string =>
  isOn ? cardAlertTexts.cardAlertsAuthBuyerToggleOn : cardAlertTexts.cardAlertsAuthBuyerToggleOff;
