import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { BaseDialog } from '@/components/dialogs/BaseDialog';
import { showDialog } from '@/components/dialogs/showDialog';
import { EnvironmentEndpoints } from '@/core/environment/EnvironmentEndpoints';
import { PrimaryButton } from '@/design-system/buttons/DesignButton';
import { ImageSourceView } from '@/design-system/pictures/ImageSourceView';
import { RemotePicture } from '@/design-system/pictures/RemotePicture';
import { AppText } from '@/design-system/text/AppText';
import { colors } from '@/design-system/theme/colors';
import type { CardSearchResult } from '../data/searchCards';
import { websiteCloseTexts, websiteTexts } from '../texts/brandTexts';

type Answer = 'continue' | 'close';

interface WebsiteNavigationDialogProps {
  card: CardSearchResult;
  onAnswer(answer: Answer): void;
}

/** Tells that a card's account is looked after on the web site, and offers to go there. */
export const showWebsiteDialog = (card: CardSearchResult) =>
  showDialog<Answer>(answer => <WebsiteNavigationDialog card={card} onAnswer={answer} />, {
    name: 'Website Navigate Dialog',
    backAnswer: 'close',
    // Browsers open another site only right after a tap.
    answersAtOnce: 'covering',
  });

const WebsiteNavigationDialog = observer(function WebsiteNavigationDialog(props: WebsiteNavigationDialogProps) {
  const { card, onAnswer } = props;
  return (
    <BaseDialog
      testID="takingYouToWebsiteDialogKey"
      backdrop="notice"
      title={websiteTexts.cardNotAvailableHeaderText}
      aria-label={websiteTexts.cardNotAvailableHeaderTextAccessibility}
      closeLabel={websiteCloseTexts.close}
      closeTestID="websiteNavigationDialogCloseKey"
      onClose={() => onAnswer('close')}
      closesOutside
      buttons={
        <PrimaryButton
          testID="continueToWebsiteButtonKey"
          onPress={() => onAnswer('continue')}
          icon={<ImageSourceView source={websiteTexts.navigateToWebsiteIcon} tint={colors.white} style={styles.icon} />}
        >
          {websiteTexts.continueToWebsiteCta}
        </PrimaryButton>
      }
    >
      <View style={styles.body}>
        <View style={styles.picture}>
          <RemotePicture url={card.thumbnailUrl ? EnvironmentEndpoints.publicSiteBaseUrl + card.thumbnailUrl : null}>
            {null}
          </RemotePicture>
        </View>
        <AppText token="subtitle3" style={styles.centred}>
          {card.title}
        </AppText>
        <AppText token="bodyText1" letterSpacing={0} style={styles.centred}>
          {websiteTexts.creditCardNotAvailableDesc}
        </AppText>
      </View>
    </BaseDialog>
  );
});

const styles = StyleSheet.create({
  body: { alignItems: 'center', gap: 14 },
  picture: { width: 160, height: 100 },
  icon: { width: 20, height: 20 },
  centred: { textAlign: 'center' },
});
