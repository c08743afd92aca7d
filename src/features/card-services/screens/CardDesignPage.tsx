/*
 * Explains in a few steps how to get one's own picture onto the card. The page keeps no state and
 * fetches nothing itself: it shows fixed texts and a picture, and leaves what follows to
 * personalizeCard when the button is pressed.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { useTrackedPage } from '@/analytics/useTrackedPage';
import { SettingsBackgroundPage } from '@/components/frames/SettingsBackgroundPage';
import { ContentPlaceholders } from '@/content/placeholders/ContentPlaceholders';
import { PrimaryButton } from '@/design-system/buttons/DesignButton';
import { DesignHtmlText } from '@/design-system/html/DesignHtmlText';
import { ImageSourceView } from '@/design-system/pictures/ImageSourceView';
import { AppText } from '@/design-system/text/AppText';
import { router } from '@/navigation/Router';
import { personalizeCard } from '../controllers/personalizeCard';
import { cardDesignPictures, cardDesignTexts as texts } from '../texts/cardDesignTexts';

/** Tells how a card gets a picture of one's own choice. */
export const CardDesignPage = observer(function CardDesignPage() {
  useTrackedPage('Card Design', { loggedIn: true });
  // The placeholders in the steps are filled in before the text is handed over as HTML, and again
  // on each render, so the page shows the values of that moment.
  return (
    <SettingsBackgroundPage
      title={texts.title}
      onBack={() => router.pop()}
      footer={
        <PrimaryButton
          testID="cardDesignContinueButtonKey"
          aria-label={texts.nextAccessibility}
          onPress={personalizeCard}
        >
          {texts.next}
        </PrimaryButton>
      }
    >
      <AppText token="headline9">{texts.howTo}</AppText>
      <ImageSourceView source={cardDesignPictures.card} style={styles.picture} />
      <DesignHtmlText token="bodyText1" html={ContentPlaceholders.fill(texts.steps)} />
    </SettingsBackgroundPage>
  );
});

/**
 * Width and height are both fixed, so the picture takes up the same room whatever its source, and
 * the steps below do not shift.
 */
const styles = StyleSheet.create({ picture: { alignSelf: 'center', width: 170, height: 178 } });
