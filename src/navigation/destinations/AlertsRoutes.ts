import { router } from '../Router';

export interface CardAlertsUpdateArgs<AlertPreferences, AlertDefinition> {
  preferences: AlertPreferences;
  alert: AlertDefinition;
}

export const AlertsRoutes = {
  pushManageAlerts: () => router.push('/settings/alerts'),
  goAccountAlerts: () => router.go('/settings/alerts/account'),
  goAlertsHistory: () => router.go('/settings/alerts/history'),
  /** Closes with true when the alert was changed. */
  pushCardAlertsUpdate: (args: CardAlertsUpdateArgs<unknown, unknown>) =>
    router.push<boolean>('/settings/alerts/account/update', args),
};
