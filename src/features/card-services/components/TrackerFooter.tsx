import { observer } from 'mobx-react-lite';
import { useController } from '@/core/scopes/useController';
import { SecondaryButton } from '@/design-system/buttons/DesignButton';
import { TwoButtonColumn } from '@/design-system/buttons/TwoButtonColumn';
import { DesignHtmlText } from '@/design-system/html/DesignHtmlText';
import { replaceAnotherCard } from '../controllers/openReplaceCard';
import { ReplaceCardRepository } from '../data/replaceCards';
import { replaceCardTexts as texts } from '../texts/replaceCardTexts';

/** What people may look for who follow a new card on its way. */
export const TrackerFooter = observer(function TrackerFooter() {
  const info = useController(ReplaceCardRepository).value;
  return (
    <TwoButtonColumn>
      {info?.replaceAnotherAllowed ? (
        <SecondaryButton testID="replaceCardReplaceAnotherCardButton" onPress={replaceAnotherCard}>
          {texts.replaceAnother}
        </SecondaryButton>
      ) : null}
      <DesignHtmlText testID="replaceCardFaqs" token="bodyText1" html={texts.faqs} />
    </TwoButtonColumn>
  );
});
