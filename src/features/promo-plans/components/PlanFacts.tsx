import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { DetailRow } from '@/components/lists/DetailRow';
import type { PromoPlan } from '@/core/models/SharedData';
import { formatDateMmDdYyyy, formatLongDate } from '@/core/util/dates/formatDate';
import { formatCurrency } from '@/core/util/formatting/money';
import { ImageSourceView } from '@/design-system/pictures/ImageSourceView';
import { AppText } from '@/design-system/text/AppText';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { isExpiringSoon } from '../controllers/promoPlans';
import { homePlanTexts, promoPlanTexts } from '../texts/promoPlanTexts';

/** What is left to pay of a plan, and until when. */
export const PlanFacts = observer(function PlanFacts({ plan }: { plan: PromoPlan }) {
  return (
    <View style={styles.facts}>
      <DetailRow label={promoPlanTexts.balance} testID="promoPlansDetailsBalance">
        {formatCurrency(plan.balanceForwardAmount ?? 0)}
      </DetailRow>
      <DetailRow
        label={homePlanTexts.expiration}
        spoken={formatLongDate(plan.expirationDate)}
        testID="promoPlansDetailsExpirationDate"
      >
        {formatDateMmDdYyyy(plan.expirationDate)}
      </DetailRow>
      {isExpiringSoon(plan) ? <ExpiresSoon /> : null}
    </View>
  );
});

const ExpiresSoon = observer(function ExpiresSoon() {
  const { error } = useDesignTheme().colors;
  return (
    <View style={styles.soon}>
      <ImageSourceView source={homePlanTexts.alarm} style={styles.alarm} />
      <AppText token="bodyText2" weight={600} color={error}>
        {homePlanTexts.expiresSoon}
      </AppText>
    </View>
  );
});

const styles = StyleSheet.create({
  facts: { gap: 6 },
  soon: { flexDirection: 'row', justifyContent: 'flex-end', alignItems: 'center', gap: 6 },
  alarm: { width: 16, height: 16 },
});
