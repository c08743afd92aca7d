import { observer } from 'mobx-react-lite';
import { useTrackedPage } from '@/analytics/useTrackedPage';
import { LinkList } from '@/components/lists/LinkList';
import { FetchedPart } from '@/components/loader/FetchedPart';
import { SharedDataRepository } from '@/core/account/SharedDataRepository';
import { useController } from '@/core/scopes/useController';
import { LocalStorageService } from '@/core/storage/LocalStorageService';
import { AlertsRoutes } from '@/navigation/destinations/AlertsRoutes';
import { AlertContactsSection } from '../components/AlertContactsSection';
import { AlertsPage } from '../components/AlertsPage';
import { manageAlertsTexts as texts } from '../texts/cardAlertTexts';

/** The ways to the alerts, and where those go. */
export const ManageAlertsPage = observer(function ManageAlertsPage() {
  useTrackedPage('Manage Alerts', { loggedIn: true });
  const links = [
    {
      label: texts.accountAlerts,
      spokenLabel: texts.accountAlertsAccessibility,
      testID: 'cardAlertsAccountAlertsButton',
      open: AlertsRoutes.pushAccountAlerts,
    },
    {
      isOffered: LocalStorageService.readClientCapabilities().enableMyAlertsHistory,
      label: texts.history,
      spokenLabel: texts.historyAccessibility,
      testID: 'alertsHistoryButton',
      open: AlertsRoutes.pushAlertsHistory,
    },
  ];
  return (
    <AlertsPage title={texts.title}>
      <LinkList isRuled entries={links} />
      <FetchedPart of={useController(SharedDataRepository)}>
        {({ email }) => <AlertContactsSection email={email} />}
      </FetchedPart>
    </AlertsPage>
  );
});
