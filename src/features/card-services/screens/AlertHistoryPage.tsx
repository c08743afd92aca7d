/*
 * Shows the alerts sent to the account, a few at a time. The page fetches the whole history once
 * and hands it to SentAlerts, which keeps count of how many entries are visible; showing more
 * reveals entries already loaded and asks the bank for nothing. An empty history gets a sentence
 * instead of a list.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AdobeAnalyticsServices } from '@/analytics/AdobeAnalyticsServices';
import { useTrackedPage } from '@/analytics/useTrackedPage';
import { SettingsBackgroundPage } from '@/components/frames/SettingsBackgroundPage';
import { FetchedPart } from '@/components/loader/FetchedPart';
import { Fetched } from '@/core/network/Fetched';
import { LoadMoreButton } from '@/design-system/buttons/LoadMoreButton';
import { AppText } from '@/design-system/text/AppText';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { router } from '@/navigation/Router';
import { type AlertHistoryEntry, getAlertHistory } from '../data/alertHistory';
import { alertHistoryTexts as texts } from '../texts/cardAlertTexts';

/**
 * Both the number of entries shown at first and the number added by a press.
 */
const pageLength = 5;

/** What the bank has written lately. */
export const AlertHistoryPage = observer(function AlertHistoryPage() {
  // This page makes its own Fetched and keeps it in state, so renders share one and a newly opened
  // page starts with a fresh one.
  const [history] = useState(() => new Fetched(getAlertHistory));
  useTrackedPage('Alerts History', { loggedIn: true });
  return (
    <SettingsBackgroundPage title={texts.title} onBack={() => router.pop()}>
      <FetchedPart of={history}>
        {entries =>
          entries.length > 0 ? <SentAlerts entries={entries} /> : <AppText token="bodyText1">{texts.noAlerts}</AppText>
        }
      </FetchedPart>
    </SettingsBackgroundPage>
  );
});

const SentAlerts = observer(function SentAlerts({ entries }: { entries: readonly AlertHistoryEntry[] }) {
  const [visibleCount, setVisibleCount] = useState(pageLength);
  // Adds two hex digits for opacity to the accent colour: 59 is 89 of 255, about 35 percent. That
  // works as long as accent is written as # and six digits.
  const borderColor = `${useDesignTheme().colors.accent}59`;
  const showMore = () => {
    AdobeAnalyticsServices.adobeTrackAction('Alerts History', 'Card Alerts History Load More Alerts CTA', {
      loggedIn: true,
    });
    // The count may run past the end. With 12 entries it goes 5, 10, 15; slice then gives all 12,
    // and the button disappears because 15 is not below 12.
    setVisibleCount(visibleCount + pageLength);
  };
  // The index can serve as key because the list grows at its end alone, so an entry already shown
  // keeps its place. Another order or a filter would need a key taken from the entry.
  return (
    <View style={styles.history}>
      <AppText token="bodyText1">{texts.description}</AppText>
      <AppText role="heading" aria-level={2} token="headline10">
        {texts.heading}
      </AppText>
      <View role="list">
        {entries.slice(0, visibleCount).map(({ dateTime, alert }, index) => (
          <View key={index} role="listitem" style={[styles.entry, { borderColor }]}>
            {dateTime ? <AppText token="bodyText2">{dateTime}</AppText> : null}
            <AppText token="bodyText1">{alert}</AppText>
          </View>
        ))}
      </View>
      {visibleCount < entries.length ? (
        <LoadMoreButton testID="cardAlertHistoryLoadMoreButton" onPress={showMore}>
          {texts.loadMore}
        </LoadMoreButton>
      ) : null}
    </View>
  );
});

const styles = StyleSheet.create({
  history: { gap: 16 },
  entry: { gap: 6, paddingVertical: 14, borderTopWidth: StyleSheet.hairlineWidth },
});
