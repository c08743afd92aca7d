import { observer } from 'mobx-react-lite';
import { useContext, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AdobeAnalyticsServices } from '@/analytics/AdobeAnalyticsServices';
import { AlertBannerManager } from '@/components/alerts/AlertBannerManager';
import { AccountHeaderBanner } from '@/components/frames/AccountHeaderBanner';
import { PageFrame } from '@/components/frames/PageFrame';
import { WhiteCard } from '@/components/frames/WhiteCard';
import { fillText } from '@/content/placeholders/fillValues';
import { AccountDetailsNotifier } from '@/core/account/AccountDetailsNotifier';
import type { PromoPlan } from '@/core/models/SharedData';
import { controllerOf, useController } from '@/core/scopes/useController';
import { formatLongDate } from '@/core/util/dates/formatDate';
import { formatCurrency } from '@/core/util/formatting/money';
import { PrimaryButton } from '@/design-system/buttons/DesignButton';
import { DesignHtmlText } from '@/design-system/html/DesignHtmlText';
import { LinkContext } from '@/design-system/html/LinkContext';
import { DesignIcon } from '@/design-system/icons/DesignIcon';
import { AppText } from '@/design-system/text/AppText';
import { NamedGroup } from '@/design-system/text/NamedGroup';
import { colors } from '@/design-system/theme/colors';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { TapArea } from '@/design-system/touch/TapArea';
import { startPayment } from '@/features/payments/controllers/startPayment';
import { PaymentRoutes } from '@/navigation/destinations/PaymentRoutes';
import { router } from '@/navigation/Router';
import { PlanFacts } from '../components/PlanFacts';
import { showPromoPlanExpiringSoonDialog } from '../components/showPromoPlanExpiringSoonDialog';
import { hasPlanExpiringSoon, isExpiringSoon } from '../controllers/promoPlans';
import { homePlanTexts, promoPlanTexts as texts } from '../texts/promoPlanTexts';

/** The plans, and a reminder of what ends soon. */
export const PromoPlansPage = observer(function PromoPlansPage() {
  const { promoPlansWithBalanceForward: plans } = useController(AccountDetailsNotifier);
  const followLink = useContext(LinkContext);
  useEffect(() => {
    if (hasPlanExpiringSoon()) void showPromoPlanExpiringSoonDialog();
  }, []);
  return (
    <PageFrame
      header={<AccountHeaderBanner onBack={() => router.pop()} />}
      title={homePlanTexts.title}
      background={texts.background}
    >
      <DesignHtmlText
        html={texts.description}
        token="bodyText1"
        testID="reviewPromotionalPlanDescriptionhtml"
        onLinkTap={href => {
          controllerOf(AlertBannerManager).removeFirstDismissible();
          followLink(href);
        }}
      />
      <PrimaryButton
        aria-label={texts.makePaymentAccessibility}
        testID="makePaymentCTA"
        onPress={() => {
          track('Promo Plans Make a Payment CTA');
          void startPayment();
        }}
      >
        {texts.makePayment}
      </PrimaryButton>
      {plans.length > 0 ? (
        <View style={styles.plans}>
          <AppText role="heading" token="headline9">
            {texts.currentPlans}
          </AppText>
          <WhiteCard style={styles.card}>
            <NamedGroup role="list" aria-label={fillText(texts.listOfPlans, { promoPlansCount: plans.length })}>
              {plans.map((plan, index) => (
                <View key={index} role="listitem" style={index > 0 ? styles.line : undefined}>
                  <PlanTile plan={plan} testID={`promoPlanTile_${index}`} />
                </View>
              ))}
            </NamedGroup>
          </WhiteCard>
        </View>
      ) : null}
    </PageFrame>
  );
});

const PlanTile = observer(function PlanTile({ plan, testID }: { plan: PromoPlan; testID: string }) {
  const [wasViewed, setViewed] = useState(false);
  const { primary } = useDesignTheme().colors;
  const spoken = [
    fillText(texts.openPlan, { planDescription: plan.planDescription }),
    `${texts.balance} ${formatCurrency(plan.balanceForwardAmount ?? 0)}`,
    `${homePlanTexts.expiration} ${formatLongDate(plan.expirationDate)}`,
    isExpiringSoon(plan) && homePlanTexts.expiresSoon,
  ];
  return (
    <TapArea
      aria-label={spoken.filter(Boolean).join(', ')}
      testID={testID}
      style={styles.tile}
      onPress={() => {
        if (!wasViewed) track('Promotional Plans View Individual Plan Details');
        setViewed(true);
        void PaymentRoutes.pushPromoPlanDetails({ plan });
      }}
    >
      <View style={styles.name}>
        <AppText token="headline10" letterSpacing={0} style={styles.description}>
          {plan.planDescription}
        </AppText>
        <DesignIcon icon="right" size={16} color={primary} />
      </View>
      <PlanFacts plan={plan} />
    </TapArea>
  );
});

const track = (action: string) =>
  AdobeAnalyticsServices.adobeTrackAction('Promotional Plan', action, { loggedIn: true });

const styles = StyleSheet.create({
  plans: { gap: 12 },
  card: { paddingVertical: 4 },
  line: { borderTopWidth: StyleSheet.hairlineWidth, borderColor: colors.trackGrey },
  tile: { gap: 6, paddingVertical: 16 },
  name: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  description: { flex: 1 },
});
