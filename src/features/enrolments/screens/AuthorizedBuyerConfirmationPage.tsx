import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { SettingsBackgroundPage } from '@/components/frames/SettingsBackgroundPage';
import { WhiteCard } from '@/components/frames/WhiteCard';
import { stripHtml } from '@/core/util/formatting/html';
import { PrimaryButton, SecondaryButton } from '@/design-system/buttons/DesignButton';
import { TwoButtonColumn } from '@/design-system/buttons/TwoButtonColumn';
import { DesignHtmlText } from '@/design-system/html/DesignHtmlText';
import { ImageSourceView } from '@/design-system/pictures/ImageSourceView';
import { AppText } from '@/design-system/text/AppText';
import { type AuthorizedBuyerAddedArgs, SettingsRoutes } from '@/navigation/destinations/SettingsRoutes';
import type { PageProps } from '@/navigation/Route';
import { router } from '@/navigation/Router';
import { BuyersLearnMore } from '../components/BuyersLearnMore';
import { buyerAddedPageTexts, buyerAddedTexts as texts } from '../texts/authorizedBuyerTexts';

/** The bank has taken the request for another card. */
export const AuthorizedBuyerConfirmationPage = observer(function AuthorizedBuyerConfirmationPage(
  props: PageProps<AuthorizedBuyerAddedArgs>,
) {
  const { canAddMore } = props.extra;
  return (
    <SettingsBackgroundPage
      title={stripHtml(texts.title).trim()}
      testID="authBuyerConfirmationScroll"
      onBack={() => router.pop()}
      footer={
        <TwoButtonColumn>
          <PrimaryButton
            testID="authBuyerDoneButton"
            aria-label={buyerAddedPageTexts.spokenDone}
            onPress={SettingsRoutes.goToAuthorizedBuyers}
          >
            {buyerAddedPageTexts.done}
          </PrimaryButton>
          {canAddMore ? (
            <SecondaryButton onPress={SettingsRoutes.replaceWithAddAuthorizedBuyer}>
              {buyerAddedPageTexts.addAnother}
            </SecondaryButton>
          ) : null}
        </TwoButtonColumn>
      }
    >
      <WhiteCard style={styles.card}>
        <ImageSourceView source={buyerAddedPageTexts.picture} style={styles.picture} />
        <View style={styles.words}>
          <AppText role="heading" token="headline9">
            {texts.congratulations}
          </AppText>
          <AppText token="bodyText2">{texts.whenAdded}</AppText>
        </View>
      </WhiteCard>
      <DesignHtmlText html={texts.description} token="bodyText1" />
      <BuyersLearnMore />
    </SettingsBackgroundPage>
  );
});

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 14 },
  picture: { width: 50, height: 50, borderRadius: 25 },
  words: { flex: 1, gap: 4 },
});
