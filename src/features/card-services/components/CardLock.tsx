import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { usePageSpace } from '@/components/frames/usePageSpace';
import { CardSelector } from '@/components/selectors/selectorFamily';
import { withLineBreaks } from '@/content/pageTexts';
import { PrimaryButton } from '@/design-system/buttons/DesignButton';
import { DesignIcon } from '@/design-system/icons/DesignIcon';
import { AppText } from '@/design-system/text/AppText';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { isLocked } from '../controllers/CardLockController';
import type { LockUnlockCardsController } from '../controllers/LockUnlockCardsController';
import type { CardInfo } from '../data/cardControls';
import { cardLockTexts as texts } from '../texts/cardLockTexts';
import { cardItem } from './cardItem';
import { RecurringCharges } from './RecurringCharges';

interface CardLockProps {
  cards: readonly CardInfo[];
  lock: LockUnlockCardsController;
}

/** One card, chosen among those of the account, and what can be done with it. */
export const CardLock = observer(function CardLock({ cards, lock }: CardLockProps) {
  const { gap } = usePageSpace();
  const { card } = lock;
  return (
    <View style={{ gap }}>
      {card && cards.length === 1 ? (
        <LockCardRow card={card} />
      ) : (
        <CardSelector items={cards.map(itemOf)} value={card?.accountId} onChange={lock.choose} />
      )}
      {card ? (
        <>
          <PrimaryButton testID="cardLockUnlockButton" step={isLocked(card)} onPress={() => lock.lockOrUnlock(card)}>
            {isLocked(card) ? texts.unlockCard : texts.lockCard}
          </PrimaryButton>
          <RecurringCharges card={card} onSwitch={() => lock.switchRecurringCharges(card)} />
          <AppText testID="lockUnlockDescriptionKey" token="bodyText1">
            {withLineBreaks(isLocked(card) ? texts.aboutUnlocking : texts.aboutLocking)}
          </AppText>
        </>
      ) : null}
    </View>
  );
});

const itemOf = (card: CardInfo) => ({
  ...cardItem(card.accountId, `${card.firstName} ${card.lastName}`, card.accountNoEndingIn),
  icon: isLocked(card) ? ('lock' as const) : ('unlock' as const),
});

/** In the place of a list where there is nothing to choose. */
const LockCardRow = observer(function LockCardRow({ card }: { card: CardInfo }) {
  const { text } = useDesignTheme().colors;
  const { label, spokenLabel, icon } = itemOf(card);
  return (
    <View style={[styles.row, { borderColor: text }]}>
      <DesignIcon icon={icon} size={30} color={text} />
      <AppText testID="lockCardInfoKey" token="bodyText2" aria-label={spokenLabel} style={styles.words}>
        {label}
      </AppText>
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, padding: 16, borderWidth: 1, borderRadius: 20 },
  words: { flex: 1 },
});
