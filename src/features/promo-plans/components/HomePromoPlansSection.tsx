import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { WhiteCard } from '@/components/frames/WhiteCard';
import { AccountDetailsNotifier } from '@/core/account/AccountDetailsNotifier';
import { useController } from '@/core/scopes/useController';
import { TertiaryButton } from '@/design-system/buttons/DesignButton';
import { AppText } from '@/design-system/text/AppText';
import { openPromoPlansFromHome } from '../controllers/openPromoPlansFromHome';
import { homePlanTexts as texts } from '../texts/promoPlanTexts';
import { PlanFacts } from './PlanFacts';

/** The plans that end first, for the home. */
export const HomePromoPlansSection = observer(function HomePromoPlansSection() {
  const { promoPlansWithBalanceForward } = useController(AccountDetailsNotifier);
  return (
    <WhiteCard>
      <View style={styles.head}>
        <AppText role="heading" testID="promoPlansMainHeader" token="headline7" letterSpacing={0}>
          {texts.title}
        </AppText>
        <AppText testID="promoPlansMainDescription" token="bodyText2" style={styles.centred}>
          {texts.description}
        </AppText>
      </View>
      {promoPlansWithBalanceForward.slice(0, 3).map((plan, index) => (
        <View key={index} testID={`list_${index}`} style={styles.plan}>
          <AppText token="headline10" letterSpacing={0}>
            {plan.planDescription}
          </AppText>
          <PlanFacts plan={plan} />
        </View>
      ))}
      <View style={styles.link}>
        <TertiaryButton size="mediumSmall" testID="reviewPromoPlansDetailKey" onPress={openPromoPlansFromHome}>
          {texts.review}
        </TertiaryButton>
      </View>
    </WhiteCard>
  );
});

const styles = StyleSheet.create({
  head: { alignItems: 'center', gap: 4 },
  centred: { textAlign: 'center' },
  plan: { gap: 6, paddingVertical: 6 },
  link: { alignItems: 'center' },
});
