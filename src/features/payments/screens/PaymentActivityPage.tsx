import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useTrackedPage } from '@/analytics/useTrackedPage';
import { AlertBannerManager } from '@/components/alerts/AlertBannerManager';
import { PageNotice } from '@/components/alerts/PageNotice';
import { ListPageHead } from '@/components/frames/ListPageHead';
import { PageGround } from '@/components/frames/PageGround';
import { PageList } from '@/components/frames/PageList';
import { FetchedPart } from '@/components/loader/FetchedPart';
import { useSlideIn } from '@/components/motion/useSlideIn';
import { Refresh } from '@/components/refresh/Refresh';
import { TabToggle } from '@/components/selectors/TabToggle';
import { controllerOf, useController } from '@/core/scopes/useController';
import { AppText } from '@/design-system/text/AppText';
import { router } from '@/navigation/Router';
import { useOnShow } from '@/navigation/useOnShow';
import { useSurveyScreen } from '@/navigation/useSurveyScreen';
import { PastPaymentItem } from '../components/PastPaymentItem';
import { usePaymentBackground } from '../components/PaymentPage';
import { ScheduledPaymentItem } from '../components/ScheduledPaymentItem';
import { PaymentActivityController } from '../controllers/PaymentActivityController';
import { paymentActivityTexts as texts } from '../texts/paymentActivityTexts';
import { paymentDetailsTexts } from '../texts/paymentDetailsTexts';

/** What is going to be paid, and what was. */
export const PaymentActivityPage = observer(function PaymentActivityPage() {
  const { tab, payments, isInDoubt, showTab, load } = useController(PaymentActivityController);
  const slideIn = useSlideIn(tab);
  useTrackedPage('Payment Activity', { loggedIn: true });
  useSurveyScreen('Payment activity');
  // What other pages have asked for is shown at once, and may be old.
  useEffect(() => void load(), [load]);
  // Above another payment it would seem to be that one which is gone.
  useOnShow(() => () => controllerOf(AlertBannerManager).removeAlertsOfPage('billpayPaymentActivityPage'));

  const leave = () => {
    // Above the page below another one may be the first, which nobody has read.
    controllerOf(AlertBannerManager).removeFirstDismissible();
    router.pop();
  };
  return (
    <PageGround background={usePaymentBackground()}>
      <PageList
        {...(payments.length > 0 && { role: 'group', 'aria-label': `List of ${payments.length} items` })}
        data={payments}
        renderItem={({ item, index }) => (
          <Animated.View style={[slideIn, styles.row]}>
            {'paymentDate' in item ? (
              <PastPaymentItem payment={item} index={index} />
            ) : (
              <ScheduledPaymentItem payment={item} index={index} />
            )}
          </Animated.View>
        )}
        refreshControl={<Refresh onRefresh={load} />}
        ListHeaderComponent={
          <ListPageHead title={texts.billpayPaymentActivityTitleText} onBack={leave}>
            <TabToggle
              tabs={[
                {
                  name: 'scheduled',
                  label: texts.billpayScheduledText,
                  spokenLabel: texts.billpayScheduledTextAccessibility,
                  testID: 'paymentTabKey1',
                },
                {
                  name: 'past',
                  label: texts.billpayPastTabText,
                  spokenLabel: texts.billpayPastTabTextAccessibility,
                  testID: 'paymentActivityPastTab',
                },
              ]}
              selected={tab}
              onChange={showTab}
            />
            {isInDoubt ? <PageNotice>{texts.inDoubt}</PageNotice> : null}
          </ListPageHead>
        }
        ListFooterComponent={
          <Animated.View style={slideIn}>
            <EndOfPayments />
          </Animated.View>
        }
      />
    </PageGround>
  );
});

/** What the list still lacks, or that there is nothing in it. */
const EndOfPayments = observer(function EndOfPayments() {
  const { tab, payments, awaited, isInDoubt } = useController(PaymentActivityController);
  if (awaited) {
    return (
      <View style={styles.awaited}>
        <FetchedPart of={awaited}>{() => null}</FetchedPart>
      </View>
    );
  }
  if (payments.length > 0 || isInDoubt) return null;
  return (
    <AppText token="bodyText1" style={styles.empty}>
      {tab === 'past' ? paymentDetailsTexts.pastPaymentEmptyStateText : texts.noPaymentsScheduled}
    </AppText>
  );
});

const styles = StyleSheet.create({
  row: { marginHorizontal: 14 },
  awaited: { paddingHorizontal: 30 },
  empty: { textAlign: 'center', paddingVertical: 24, paddingHorizontal: 30 },
});
