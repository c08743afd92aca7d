/*
 * Lets the cardholder change one alert, for themselves and for authorized buyers. The type and the
 * preferences arrive as arguments and go into a CardAlertUpdateController, which both sections of
 * choices work on. Saving goes through that controller, and so does the question asked on leaving.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { useTrackedPage } from '@/analytics/useTrackedPage';
import { SettingsBackgroundPage } from '@/components/frames/SettingsBackgroundPage';
import { PrimaryButton } from '@/design-system/buttons/DesignButton';
import { DesignHtmlText } from '@/design-system/html/DesignHtmlText';
import type { CardAlertsUpdateArgs } from '@/navigation/destinations/AlertsRoutes';
import type { PageProps } from '@/navigation/Route';
import { useClosePage } from '@/navigation/useClosePage';
import { useLeaveQuestion } from '@/navigation/useLeaveQuestion';
import { AlertChoices } from '../components/AlertChoices';
import { AuthBuyerAlerts } from '../components/AuthBuyerAlerts';
import { showUnsavedChangesDialog } from '../components/showUnsavedChangesDialog';
import { CardAlertUpdateController } from '../controllers/CardAlertUpdateController';
import { primaryCardholder } from '../data/alertPreferences';
import { accountAlertsTexts, alertNoteTexts, saveAlertTexts as texts } from '../texts/cardAlertTexts';

/** One alert: when and how the bank sends it. */
export const CardAlertsUpdatePage = observer(function CardAlertsUpdatePage({
  extra: { type, preferences },
}: PageProps<CardAlertsUpdateArgs>) {
  // Built once from the arguments, so choices made on the page are not reset by a later render.
  const [alert] = useState(() => new CardAlertUpdateController(type, preferences));
  useTrackedPage('Account Alerts', { loggedIn: true });
  const close = useClosePage();
  // The page closes when alert.save() resolves to a truthy value. Otherwise it stays open with the
  // choices as they are, so saving can be tried again.
  const save = async () => {
    if (await alert.save()) close();
  };
  // The dialog gets the same save as the footer button, so saving from there also closes the page
  // on success and keeps it open otherwise.
  const leave = useLeaveQuestion(alert, () => showUnsavedChangesDialog(save));
  // The section for authorized buyers appears if the controller has at least one; the primary
  // cardholder's choices are shown in either case.
  return (
    <SettingsBackgroundPage
      title={accountAlertsTexts.title}
      onBack={leave}
      footer={
        <PrimaryButton size="large" testID="cardAlertsSaveChangesButton" aria-label={texts.spokenSave} onPress={save}>
          {texts.save}
        </PrimaryButton>
      }
    >
      <AlertChoices alert={alert} person={primaryCardholder} />
      {alert.buyers.length > 0 ? <AuthBuyerAlerts alert={alert} /> : null}
      <DesignHtmlText html={alertNoteTexts.note} token="bodyText2" />
    </SettingsBackgroundPage>
  );
});
