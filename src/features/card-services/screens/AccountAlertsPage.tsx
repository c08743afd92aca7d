/*
 * Lists the alerts on offer with their state, and opens the page where one of them is changed. The
 * preferences come from AlertPreferencesNotifier; FetchedPart passes the loaded value to
 * AlertList, which hands that same value on to the update page together with the chosen type.
 * Leaving the list drops what was fetched.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTrackedPage } from '@/analytics/useTrackedPage';
import { LinkList } from '@/components/lists/LinkList';
import { FetchedPart } from '@/components/loader/FetchedPart';
import { useController } from '@/core/scopes/useController';
import { AppText } from '@/design-system/text/AppText';
import { AlertsRoutes } from '@/navigation/destinations/AlertsRoutes';
import { AlertsPage } from '../components/AlertsPage';
import { type AlertPreferences, AlertPreferencesNotifier, isAlertOn, offeredAlerts } from '../data/alertPreferences';
import { alertTitles, accountAlertsTexts as texts } from '../texts/cardAlertTexts';

/** All alerts that can be had, and which of them are on. */
export const AccountAlertsPage = observer(function AccountAlertsPage() {
  const preferences = useController(AlertPreferencesNotifier);
  // Taken off the object because the effect below returns it as its cleanup, so React calls it
  // without a receiver when the page unmounts.
  const { drop } = preferences;
  useTrackedPage('Account Alerts', { loggedIn: true });
  // They can be changed on the bank's website, too: the next visit asks anew.
  useEffect(() => drop, [drop]);
  return (
    <AlertsPage title={texts.title}>
      <FetchedPart of={preferences}>{value => <AlertList preferences={value} />}</FetchedPart>
    </AlertsPage>
  );
});

const AlertList = observer(function AlertList({ preferences }: { preferences: AlertPreferences }) {
  const types = offeredAlerts(preferences);
  // With no alerts on offer the heading is left out too, rather than standing above an empty list.
  if (types.length === 0) return null;
  return (
    <View style={styles.alerts}>
      <AppText role="heading" aria-level={2} token="headline9">
        {texts.heading}
      </AppText>
      <LinkList
        isRuled
        entries={types.map((type, index) => {
          const isOn = isAlertOn(preferences, type);
          // The spoken label joins title, state and place: the second of four alerts ends in "2 of
          // 4", since index counts from 0. Titles are trimmed because a full stop follows them
          // directly.
          const spokenState = isOn ? texts.onAccessibility : texts.offAccessibility;
          return {
            label: alertTitles[type].trim(),
            value: isOn ? texts.on : texts.off,
            spokenLabel: `${alertTitles[type].trim()}. ${spokenState} ${index + 1} of ${types.length}`,
            testID: `alertsAccountStatusItem:${index}`,
            // The loaded preferences travel along, so the update page can build its controller at
            // once without fetching.
            open: () => AlertsRoutes.pushCardAlertsUpdate({ preferences, type }),
          };
        })}
      />
    </View>
  );
});

const styles = StyleSheet.create({ alerts: { gap: 12 } });
