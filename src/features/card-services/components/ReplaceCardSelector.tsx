import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { CardSummaryHeader } from '@/components/brands/CardSummaryHeader';
import { CardSelector } from '@/components/selectors/selectorFamily';
import { ToolTipButton } from '@/components/tool-tips/ToolTipButton';
import { stripHtml } from '@/core/util/formatting/html';
import { DesignHtmlText } from '@/design-system/html/DesignHtmlText';
import { AppText } from '@/design-system/text/AppText';
import { fillReplaceCardPlaceholders } from '../controllers/fillReplaceCardPlaceholders';
import { authBuyerCount, isReplacedWithAllCards } from '../controllers/replacementRules';
import type { ReplaceCardEntry } from '../data/replaceCards';
import { replaceCardMainTexts as texts } from '../texts/replaceCardTexts';
import { cardItem } from './cardItem';

interface ReplaceCardSelectorProps {
  cards: readonly ReplaceCardEntry[];
  selected: ReplaceCardEntry | undefined;
  onSelect(mdsAccountId: string): void;
}

/** The card to replace, chosen among those of the account where that is possible. */
export const ReplaceCardSelector = observer(function ReplaceCardSelector(props: ReplaceCardSelectorProps) {
  const { cards, selected, onSelect } = props;
  const isOnlyOne = cards.length === 1 || isReplacedWithAllCards();
  return (
    <View style={styles.block}>
      <AppText testID="replaceCardMainCardSelectorTitle" token="headline9">
        {isOnlyOne ? texts.cardToReplace : texts.chooseCard}
      </AppText>
      {selected && isOnlyOne ? (
        <>
          <CardSummaryHeader lastDigits={selected.lastFourDigitsOfAccountId} />
          {authBuyerCount() > 0 ? <AuthBuyerNotice /> : null}
        </>
      ) : (
        <CardSelector items={cards.map(itemOf)} value={selected?.mdsAccountId} onChange={onSelect} />
      )}
    </View>
  );
});

const itemOf = (card: ReplaceCardEntry) => cardItem(card.mdsAccountId, card.name, card.lastFourDigitsOfAccountId);

const AuthBuyerNotice = observer(function AuthBuyerNotice() {
  return (
    <View style={styles.notice}>
      <View style={styles.words}>
        <DesignHtmlText token="bodyText1" html={fillReplaceCardPlaceholders(texts.allCards)} />
      </View>
      <ToolTipButton
        aria-label={texts.learnMore}
        toolTip={{ title: stripHtml(fillReplaceCardPlaceholders(texts.buyersTitle)).trim(), message: texts.buyers }}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  block: { gap: 14 },
  notice: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  words: { flex: 1 },
});
