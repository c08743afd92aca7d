import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { withLineBreaks } from '@/content/pageTexts';
import { DesignToggleSwitch } from '@/design-system/controls/DesignToggleSwitch';
import { AppText } from '@/design-system/text/AppText';
import { isLocked } from '../controllers/CardLockController';
import { allowsRecurringCharges } from '../controllers/LockUnlockCardsController';
import type { CardInfo } from '../data/cardControls';
import { recurringChargesTexts as texts } from '../texts/cardLockTexts';

/** What becomes of subscriptions and the like while the card is locked. */
export const RecurringCharges = observer(function RecurringCharges(props: { card: CardInfo; onSwitch(): void }) {
  const { card, onSwitch } = props;
  const isOn = allowsRecurringCharges(card);
  // Its words find their lines by themselves.
  const label = withLineBreaks(texts.allow).replace(/\s+/g, ' ');
  return (
    <View style={styles.block}>
      {isLocked(card) ? (
        <View style={styles.row}>
          <View style={styles.words}>
            <AppText token="subtitle3">{label}</AppText>
            <AppText token="bodyText2">{`${texts.recurringCharges}: ${isOn ? texts.on : texts.off}`}</AppText>
          </View>
          <DesignToggleSwitch testID="cardLockUnlockToggleSwitch" aria-label={label} isOn={isOn} onPress={onSwitch} />
        </View>
      ) : null}
      <AppText token="bodyText1">{texts.emailNote}</AppText>
    </View>
  );
});

const styles = StyleSheet.create({
  block: { gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  words: { flex: 1, gap: 4 },
});
