import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { AdobeAnalyticsServices } from '@/analytics/AdobeAnalyticsServices';
import { showAlertCard } from '@/components/dialogs/showAlertCard';
import { AccountHeaderBanner } from '@/components/frames/AccountHeaderBanner';
import { PageFrame } from '@/components/frames/PageFrame';
import { WhiteCard } from '@/components/frames/WhiteCard';
import { DetailRow } from '@/components/lists/DetailRow';
import { fillText } from '@/content/placeholders/fillValues';
import { commonTexts } from '@/content/tables/commonTexts';
import type { PromoPlan } from '@/core/models/SharedData';
import type { AmountInCents } from '@/core/records/conversions';
import { formatDateMmDdYyyy, formatLongDate } from '@/core/util/dates/formatDate';
import { formatCurrency } from '@/core/util/formatting/money';
import { SecondaryButton } from '@/design-system/buttons/DesignButton';
import { DesignHtmlText } from '@/design-system/html/DesignHtmlText';
import { ImageSourceView } from '@/design-system/pictures/ImageSourceView';
import type { PromoPlanDetailArgs } from '@/navigation/destinations/PaymentRoutes';
import type { PageProps } from '@/navigation/Route';
import { router } from '@/navigation/Router';
import { PlanFacts } from '../components/PlanFacts';
import { accruedInterestText, learnMoreText, planTypeName } from '../controllers/promoPlans';
import { promoPlanTexts as texts } from '../texts/promoPlanTexts';

export const PromoPlanDetailsPage = observer(function PromoPlanDetailsPage({ extra }: PageProps<PromoPlanDetailArgs>) {
  const { plan } = extra;
  const planId = `${texts.plan} ${plan.planOption}-${plan.billSequenceNumber}`;
  return (
    <PageFrame header={<AccountHeaderBanner onBack={() => router.pop()} />} title={plan.planDescription}>
      <WhiteCard>
        <PlanFacts plan={plan} />
        <DetailRow label={texts.planId} testID="promoPlansDetailsDescription">
          {planId}
        </DetailRow>
        <DetailRow label={texts.originalAmount}>{amountText(plan.originalPurchaseAmount)}</DetailRow>
        <DetailRow label={texts.purchaseDate} spoken={formatLongDate(plan.originalPurchaseDate)}>
          {formatDateMmDdYyyy(plan.originalPurchaseDate)}
        </DetailRow>
        <InterestNotice html={accruedInterestText(plan)} />
      </WhiteCard>
      <SecondaryButton
        size="mediumSmall"
        aria-label={fillText(texts.learnMoreSpoken, { planDescription: plan.planDescription })}
        testID="promoPlansOnLearnMoreButtonKey"
        onPress={() => showLearnMoreDialog(plan)}
      >
        {texts.learnMore}
      </SecondaryButton>
    </PageFrame>
  );
});

/** A missing amount is not zero. */
const amountText = (amount: AmountInCents | null) => (amount === null ? '' : formatCurrency(amount));

const InterestNotice = observer(function InterestNotice({ html }: { html: string }) {
  if (!html) return null;
  return (
    <View style={styles.notice}>
      <ImageSourceView source={commonTexts.alertsActionRequiredIcon} aria-label={texts.alert} style={styles.icon} />
      <View style={styles.words}>
        <DesignHtmlText html={html} token="bodyText2" testID="promoPlansHtmlContent" />
      </View>
    </View>
  );
});

function showLearnMoreDialog(plan: PromoPlan) {
  const action = 'Promotional Plans Individual Plan Details Learn More Link';
  AdobeAnalyticsServices.adobeTrackAction('Promotional Plan Details', action, { loggedIn: true });
  void showAlertCard({
    type: 'bottomSheet',
    title: planTypeName(plan),
    message: learnMoreText(plan),
    closeLabel: texts.closeLearnMoreAccessibility,
    closeAnswer: 'close',
    buttons: [{ answer: 'close', label: texts.closeLearnMore, testID: 'promo_plans_continue_dialog' }],
  });
}

const styles = StyleSheet.create({
  notice: { flexDirection: 'row', gap: 12, marginTop: 6 },
  icon: { width: 28, height: 28 },
  words: { flex: 1 },
});
