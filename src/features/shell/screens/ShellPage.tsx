import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';
import { AlertBanner } from '@/components/alerts/AlertBanner';
import { AlertBannerManager, type SecureAlert } from '@/components/alerts/AlertBannerManager';
import { ErrorBoundary } from '@/components/errors/ErrorBoundary';
import { AnimatedHeightBox, SizeReportingBox } from '@/components/measuring/AnimatedHeightBox';
import { CrashLog } from '@/core/crash/CrashLog';
import { controllerOf, useController } from '@/core/scopes/useController';
import { colors } from '@/design-system/theme/colors';
import { TapContext } from '@/design-system/touch/useTap';
import { loadUnreadMessageCount } from '@/features/messages/data/unreadMessageCount';
import { showPaymentTermsAgreementDialog } from '@/features/payments/components/showPaymentTermsAgreementDialog';
import { BottomBarController } from '@/navigation/shell/BottomBarController';
import { BottomNavigationBarView } from '../components/BottomNavigationBarView';
import { ShellBody } from '../components/ShellBody';
import { alertsOfAccount } from '../controllers/alertsOfAccount';
import { SessionWatch } from '../controllers/SessionWatch';

/** The frame of all signed-in pages. */
export const ShellPage = observer(function ShellPage() {
  // Kept: a last touch, while the page is being closed, must not begin to watch the next session.
  const [{ recordActivity }] = useState(() => controllerOf(SessionWatch));
  const noticeTouch = () => {
    recordActivity();
    return false;
  };
  const { takePaymentTermsQuestion } = useController(BottomBarController);
  useEffect(() => takePaymentTermsQuestion(showPaymentTermsAgreementDialog), [takePaymentTermsQuestion]);
  useEffect(() => void loadUnreadMessageCount(), []);
  const insets = useSafeAreaInsets();
  const hasAlerts = useController(AlertBannerManager).alerts.length > 0;
  return (
    <TapContext value={recordActivity}>
      <View style={styles.shell} onStartShouldSetResponderCapture={noticeTouch}>
        <AlertArea />
        {/* The pages lie below the bar, and end above it. Alerts keep them clear of the status bar. */}
        <SafeAreaInsetsContext value={{ ...insets, top: hasAlerts ? 0 : insets.top, bottom: insets.bottom + 65 }}>
          <ShellBody />
        </SafeAreaInsetsContext>
        <ErrorBoundary>
          <BottomNavigationBarView />
        </ErrorBoundary>
      </View>
    </TapContext>
  );
});

/** What has to be told above every signed-in page; the pages move down for it. */
const AlertArea = observer(function AlertArea() {
  const { alerts } = useController(AlertBannerManager);
  const { top } = useSafeAreaInsets();
  const [height, setHeight] = useState(0);
  const hasAlerts = alerts.length > 0;
  // Never what they say: features put names and addresses there.
  const ids = alerts.map(({ alertId }) => alertId).join(', ');
  useEffect(() => void CrashLog.log(`alerts: ${ids}`), [ids]);
  // Not `useController`: with a new session there is a new manager, to which this account is nothing.
  useEffect(() => controllerOf(AlertBannerManager).followAccount(alertsOfAccount), []);
  return (
    <AnimatedHeightBox height={hasAlerts ? height : 0}>
      <SizeReportingBox onSizeChanged={size => setHeight(size.height)}>
        {hasAlerts ? (
          <View style={{ paddingTop: top }}>
            <ErrorBoundary>
              <AlertBanner onLinkTap={followLink} />
            </ErrorBoundary>
          </View>
        ) : null}
      </SizeReportingBox>
    </AnimatedHeightBox>
  );
});

const followLink = async (href: string, alert: SecureAlert) =>
  (await import('@/later')).AlertLinkHandler.openLink(href, alert);

const styles = StyleSheet.create({
  shell: { flex: 1, backgroundColor: colors.white },
});
