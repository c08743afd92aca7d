import { setStringAsync } from 'expo-clipboard';
import { observer } from 'mobx-react-lite';
import { type ReactNode, useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { AdobeAnalyticsServices } from '@/analytics/AdobeAnalyticsServices';
import { ExperienceAnalyticsService } from '@/analytics/ExperienceAnalyticsService';
import { usePageSpace } from '@/components/frames/usePageSpace';
import { BuildEnvironment, TestMode } from '@/core/environment/BuildEnvironment';
import { SecureStorageService } from '@/core/storage/SecureStorageService';
import { PrimaryButton, SecondaryButton } from '@/design-system/buttons/DesignButton';
import { AppText } from '@/design-system/text/AppText';
import { AnalyticsBridge } from '@/platform/AnalyticsBridge';
import { EnvironmentSwitchPage } from './EnvironmentSwitchPage';

const buildLines = [
  `Backend: ${BuildEnvironment.apiEnvironment}`,
  `Aem: ${BuildEnvironment.contentEnvironment}`,
  `Cache: ${BuildEnvironment.cachingEnabled}`,
  'The current run mode:',
  `Release: ${!__DEV__}`,
  'Profile: false',
  `Debug: ${__DEV__}`,
];

/** How the app was built, what it knows of this phone's owner, and a way to try analytics. */
export const LoginAndSettingsTab = observer(function LoginAndSettingsTab() {
  const { side, bottom } = usePageSpace();
  return (
    <ScrollView contentContainerStyle={[styles.content, { paddingHorizontal: side, paddingBottom: bottom }]}>
      <EnvironmentSwitchPage />
      <Section title="Fixed when the app was built" text={buildLines.join('\n')} />
      <PreferenceCookie />
      <ReplaySession />
      <AnalyticsTrial />
    </ScrollView>
  );
});

const PreferenceCookie = observer(function PreferenceCookie() {
  const [cookie, setCookie] = useFound(SecureStorageService.readUserPreferenceCookie, 'No Cookie');
  const deleteCookie = async () => {
    await SecureStorageService.deleteUserPreferenceCookie();
    setCookie('No Cookie');
  };
  return (
    <Section title="Biometric Token Reset" text={`Cookie: ${cookie}`}>
      <PrimaryButton size="large" testID="deleteCookieButton" onPress={deleteCookie}>
        Delete Cookie
      </PrimaryButton>
    </Section>
  );
});

const ReplaySession = observer(function ReplaySession() {
  const [sessionId] = useFound(async () => (TestMode.isActive ? '' : ExperienceAnalyticsService.sessionId()), '');
  return (
    <Section title="Medallia session ID:" text={sessionId}>
      <SecondaryButton testID="copyMedalliaSessionIdkey" onPress={() => setStringAsync(sessionId)}>
        Copy
      </SecondaryButton>
    </Section>
  );
});

const AnalyticsTrial = observer(function AnalyticsTrial() {
  const [version] = useFound(findBridgeVersion, 'Unknown');
  return (
    <Section title={`Edge Bridge extension version: ${version}`}>
      <SecondaryButton onPress={() => AdobeAnalyticsServices.adobeTrackAction('Secure Home', 'Biometric Enable')}>
        MobileCore.trackAction
      </SecondaryButton>
      <SecondaryButton onPress={() => AdobeAnalyticsServices.adobeTrackState('Account Vantel')}>
        MobileCore.trackState
      </SecondaryButton>
    </Section>
  );
});

const findBridgeVersion = () =>
  AnalyticsBridge.bridgeVersion().catch(() => {
    console.info('Failed to get Edge Bridge extension versions');
    return '';
  });

/** What turns up after the tab has opened; `otherwise` until then, and where there is nothing. */
function useFound(find: () => Promise<string>, otherwise: string) {
  const [text, setText] = useState(otherwise);
  const [search] = useState(find);
  useEffect(() => void search.then(found => found && setText(found)), [search]);
  return [text, setText] as const;
}

const Section = observer(function Section(props: { title: string; text?: string; children?: ReactNode }) {
  const { title, text, children } = props;
  return (
    <View style={styles.section}>
      <AppText role="heading" token="headline9">
        {title}
      </AppText>
      {text ? (
        <AppText selectable token="bodyText1">
          {text}
        </AppText>
      ) : null}
      {children}
    </View>
  );
});

const styles = StyleSheet.create({
  content: { gap: 32, paddingTop: 24 },
  section: { gap: 8 },
});
