import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { useTrackedPage } from '@/analytics/useTrackedPage';
import { Form } from '@/components/fields/Form';
import { usePageSpace } from '@/components/frames/usePageSpace';
import { FetchedPart } from '@/components/loader/FetchedPart';
import { useController } from '@/core/scopes/useController';
import { PrimaryButton } from '@/design-system/buttons/DesignButton';
import { ReplaceCardInlineMessage } from '../components/ReplaceCardInlineMessage';
import { ReplaceCardPage } from '../components/ReplaceCardPage';
import { ReplaceCardReasonList } from '../components/ReplaceCardReasonList';
import { ReplaceCardSelector } from '../components/ReplaceCardSelector';
import { fillReplaceCardPlaceholders } from '../controllers/fillReplaceCardPlaceholders';
import { ReplaceCardController } from '../controllers/ReplaceCardController';
import { canReplace } from '../controllers/replacementRules';
import { trackReplaceCard } from '../controllers/trackReplaceCard';
import { ReplaceCardRepository } from '../data/replaceCards';
import { notReplaceableTexts, replaceCardTexts as texts } from '../texts/replaceCardTexts';

/** Lets people say which card they need anew, and why. */
export const ReplaceCardMainPage = observer(function ReplaceCardMainPage() {
  const info = useController(ReplaceCardRepository);
  const [replacement] = useState(() => new ReplaceCardController());
  const { form, selectedCard: card, selectCard } = replacement;
  const { gap } = usePageSpace();
  const refusal = card?.activeReplacement ? notReplaceableTexts.alreadyRequested : notReplaceableTexts.callUs;
  const isReplaceable = card && !card.activeReplacement && canReplace(card);
  useTrackedPage('Replace Card');
  useEffect(() => trackReplaceCard('Replace Card – Started'), []);

  return (
    <Form refusals={form.refusals}>
      <ReplaceCardPage
        footer={
          isReplaceable ? (
            <PrimaryButton testID="replaceCardMainButton" onPress={() => replacement.review(card)}>
              {texts.continueCta}
            </PrimaryButton>
          ) : null
        }
      >
        <FetchedPart of={info}>
          {({ cardReplacementDetails: cards }) => (
            <View style={{ gap }}>
              {cards.length > 0 ? <ReplaceCardSelector cards={cards} selected={card} onSelect={selectCard} /> : null}
              {isReplaceable ? <ReplaceCardReasonList card={card} replacement={replacement} /> : null}
              {(card && !isReplaceable) || cards.length === 0 ? (
                <ReplaceCardInlineMessage html={fillReplaceCardPlaceholders(refusal)} />
              ) : null}
            </View>
          )}
        </FetchedPart>
      </ReplaceCardPage>
    </Form>
  );
});
