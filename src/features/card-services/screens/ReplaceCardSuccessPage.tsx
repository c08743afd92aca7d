import { observer } from 'mobx-react-lite';
import { useTrackedPage } from '@/analytics/useTrackedPage';
import { PageNotice } from '@/components/alerts/PageNotice';
import { PrimaryButton, TertiaryButton } from '@/design-system/buttons/DesignButton';
import { TwoButtonColumn } from '@/design-system/buttons/TwoButtonColumn';
import { DesignHtmlText } from '@/design-system/html/DesignHtmlText';
import { IconDisc } from '@/design-system/icons/IconDisc';
import { HomeRoutes } from '@/navigation/destinations/HomeRoutes';
import type { ReplaceCardSuccessArgs } from '@/navigation/destinations/ReplaceCardRoutes';
import type { PageProps } from '@/navigation/Route';
import { router } from '@/navigation/Router';
import { ReplaceCardPage } from '../components/ReplaceCardPage';
import { fillReplaceCardPlaceholders } from '../controllers/fillReplaceCardPlaceholders';
import { replaceAnotherCard } from '../controllers/openReplaceCard';
import { trackReplaceCard } from '../controllers/trackReplaceCard';
import { replaceCardTexts, replaceCardSuccessTexts as texts } from '../texts/replaceCardTexts';

/** The bank has taken the order. Every way from here leads back to the settings. */
export const ReplaceCardSuccessPage = observer(function ReplaceCardSuccessPage(
  props: PageProps<ReplaceCardSuccessArgs>,
) {
  const { reason, isAnotherAllowed } = props.extra;
  useTrackedPage('Replace Card Success');

  return (
    <ReplaceCardPage
      title={texts.title}
      footer={
        <TwoButtonColumn>
          <PrimaryButton testID="replaceCardSuccessDoneButton" onPress={goToSettings}>
            {texts.done}
          </PrimaryButton>
          {isAnotherAllowed ? (
            <TertiaryButton testID="replaceCardReplaceAnotherCardButton" onPress={replaceAnother}>
              {replaceCardTexts.replaceAnother}
            </TertiaryButton>
          ) : null}
        </TwoButtonColumn>
      }
    >
      <IconDisc icon="success1" />
      <DesignHtmlText
        testID="replaceCardSuccessConfirmationText"
        token="bodyText1"
        html={fillReplaceCardPlaceholders(texts.whatFollows)}
      />
      {reason === 'damage' ? (
        <PageNotice>{texts.useDigitalCard}</PageNotice>
      ) : (
        <DesignHtmlText
          testID="replaceCardReviewTransactionText"
          token="bodyText1"
          html={texts.reviewTransactions}
          onLinkTap={reviewTransactions}
        />
      )}
    </ReplaceCardPage>
  );
});

const goToSettings = () => router.go('/settings');

async function reviewTransactions() {
  await goToSettings();
  await HomeRoutes.pushTransactionsAndStatements();
}

async function replaceAnother() {
  trackReplaceCard('Replace Card – Replace Another');
  await goToSettings();
  await replaceAnotherCard();
}
