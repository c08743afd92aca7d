import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { withLineBreaks } from '@/content/pageTexts';
import { ImageSourceView } from '@/design-system/pictures/ImageSourceView';
import { DesignSizeScaling } from '@/design-system/scaling/DesignSizeScaling';
import { screenSize } from '@/design-system/scaling/screenSize';
import { AppText } from '@/design-system/text/AppText';
import { selectionTexts } from '../brandTexts';

export const WelcomeHeader = observer(function WelcomeHeader() {
  const { top } = useSafeAreaInsets();
  // From the edge of the screen, where phones may have a camera.
  const room = screenSize.height > 800 ? 64 : 49;
  const coinSize = Math.min(83, DesignSizeScaling.scaledHeight(83));
  return (
    <View style={[styles.header, { paddingTop: Math.max(16, room - top) }]}>
      <ImageSourceView source={selectionTexts.enhancedSearchCoinIcon} style={{ width: coinSize, height: coinSize }} />
      <AppText role="heading" token="headline4">
        {selectionTexts.welcomeScreenHelloText}
      </AppText>
      <AppText token="subtitle3" style={styles.centred}>
        {withLineBreaks(selectionTexts.selectOneOrMoreCardsText)}
      </AppText>
    </View>
  );
});

const styles = StyleSheet.create({
  header: { alignItems: 'center', gap: 8, paddingHorizontal: 28, paddingBottom: 14 },
  centred: { textAlign: 'center' },
});
