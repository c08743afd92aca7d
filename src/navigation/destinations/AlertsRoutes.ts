import type { AlertPreferences, CardAlertType } from '@/features/card-services/data/alertPreferences';
import { router } from '../Router';

export interface CardAlertsUpdateArgs {
  type: CardAlertType;
  preferences: AlertPreferences;
}

export const AlertsRoutes = {
  pushManageAlerts: () => router.push('/settings/alerts'),
  pushAccountAlerts: () => router.push('/settings/alerts/account'),
  pushAlertsHistory: () => router.push('/settings/alerts/history'),
  pushCardAlertsUpdate: (args: CardAlertsUpdateArgs) => router.push('/settings/alerts/account/update', args),
};
