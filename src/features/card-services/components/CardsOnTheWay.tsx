import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { CardSummaryHeader } from '@/components/brands/CardSummaryHeader';
import { fillText } from '@/content/placeholders/fillValues';
import { toTitleCase } from '@/core/util/formatting/contacts';
import { spokenDigits } from '@/core/util/formatting/speech';
import { DesignHtmlText } from '@/design-system/html/DesignHtmlText';
import { DesignIcon } from '@/design-system/icons/DesignIcon';
import { AppText } from '@/design-system/text/AppText';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { TapArea } from '@/design-system/touch/TapArea';
import { ReplaceCardRoutes } from '@/navigation/destinations/ReplaceCardRoutes';
import type { CardOnTheWay } from '../data/replaceCards';
import { replaceCardTrackerTexts as texts } from '../texts/replaceCardTexts';

/** New cards that have been ordered, each of which leads to its way. */
export const CardsOnTheWay = observer(function CardsOnTheWay({ cards }: { cards: readonly CardOnTheWay[] }) {
  return (
    <View style={styles.cards}>
      <DesignHtmlText
        testID="replaceCardTrackerCardsOnTheWaySubTitle"
        token="headline10"
        html={fillText(texts.cardsOnTheWay, { cards_count: cards.length })}
      />
      {cards.map(card => (
        <ReplaceCardTrackerRow key={card.mdsAccountId} card={card} />
      ))}
    </View>
  );
});

const ReplaceCardTrackerRow = observer(function ReplaceCardTrackerRow({ card }: { card: CardOnTheWay }) {
  const { mdsAccountId, lastFourDigitsOfAccountId: digits, primaryCardHolder } = card;
  const { accent } = useDesignTheme().colors;
  const name = toTitleCase(card.name);
  const user = primaryCardHolder ? texts.primaryUser : texts.authorizedUser;
  return (
    <TapArea
      aria-label={`${name}. ${spokenDigits(digits)}. ${user}`}
      style={styles.card}
      onPress={() => ReplaceCardRoutes.pushTrackDetails({ mdsAccountId })}
    >
      <View style={styles.row}>
        <View style={styles.words}>
          <AppText token="headline9" numberOfLines={1}>
            {name}
          </AppText>
          <AppText token="bodyText2">{user}</AppText>
        </View>
        <AppText token="headline9">{`...${digits}`}</AppText>
        <DesignIcon icon="right" size={16} color={accent} />
      </View>
      <CardSummaryHeader lastDigits={digits} />
    </TapArea>
  );
});

const styles = StyleSheet.create({
  cards: { gap: 20 },
  card: { gap: 10 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  words: { flex: 1, gap: 2 },
});
