import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTrackedPage } from '@/analytics/useTrackedPage';
import { CardSummaryHeader } from '@/components/brands/CardSummaryHeader';
import { SharedDataRepository } from '@/core/account/SharedDataRepository';
import { SharedData } from '@/core/models/SharedData';
import { useController } from '@/core/scopes/useController';
import { toTitleCase } from '@/core/util/formatting/contacts';
import { spokenDigits } from '@/core/util/formatting/speech';
import { shareRunning } from '@/core/util/shareRunning';
import { PrimaryButton, SecondaryButton } from '@/design-system/buttons/DesignButton';
import { TwoButtonColumn } from '@/design-system/buttons/TwoButtonColumn';
import { AppText } from '@/design-system/text/AppText';
import { formatAddress } from '@/features/profile/data/address';
import type { ReplaceCardConfirmationArgs } from '@/navigation/destinations/ReplaceCardRoutes';
import type { PageProps } from '@/navigation/Route';
import { router } from '@/navigation/Router';
import { ReplaceCardPage } from '../components/ReplaceCardPage';
import { ShippingInfo } from '../components/ShippingInfo';
import { submitReplacement } from '../controllers/submitReplacement';
import {
  reasonTexts,
  replaceCardMainTexts,
  replaceCardTexts,
  replaceCardConfirmationTexts as texts,
} from '../texts/replaceCardTexts';

/** Shows once more which card is replaced, and where the new one goes. */
export const ReplaceCardConfirmationPage = observer(function ReplaceCardConfirmationPage(
  props: PageProps<ReplaceCardConfirmationArgs>,
) {
  const { card, reason } = props.extra;
  const [submit] = useState(() => shareRunning(() => submitReplacement(props.extra)));
  const { address } = useController(SharedDataRepository).value ?? SharedData.empty;
  const shownAddress = formatAddress(address);
  useTrackedPage('Replace Card Confirmation');

  return (
    <ReplaceCardPage
      footer={
        <TwoButtonColumn>
          <PrimaryButton testID="replaceCardConfirmationContinueButton" onPress={submit}>
            {replaceCardTexts.continueCta}
          </PrimaryButton>
          <SecondaryButton testID="replaceCardConfirmationBackButton" onPress={() => router.pop()}>
            {texts.back}
          </SecondaryButton>
        </TwoButtonColumn>
      }
    >
      <AppText testID="replaceCardConfirmDescriptionText" token="subtitle1">
        {texts.question}
      </AppText>
      <View style={styles.block}>
        <AppText testID="replaceCardConfirmCardToReplaceText" token="headline9">
          {replaceCardMainTexts.cardToReplace}
        </AppText>
        {card.name ? <AppText token="bodyText1">{toTitleCase(card.name)}</AppText> : null}
        <CardSummaryHeader lastDigits={card.lastFourDigitsOfAccountId} />
      </View>
      <View style={styles.reason}>
        <AppText testID="replaceCardConfirmReasonText" token="headline10">
          {texts.reason}
        </AppText>
        <AppText testID="replaceCardConfirmSelectedReasonText" token="bodyText1">
          {reasonTexts[reason]}
        </AppText>
      </View>
      <ShippingInfo
        address={shownAddress}
        spokenAddress={shownAddress.replace(address.zip, () => spokenDigits(address.zip))}
      />
    </ReplaceCardPage>
  );
});

const styles = StyleSheet.create({
  block: { gap: 14 },
  reason: { gap: 4 },
});
