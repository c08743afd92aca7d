import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { BuildEnvironment } from '@/core/environment/BuildEnvironment';
import { ImageSourceView } from '@/design-system/pictures/ImageSourceView';
import { colors } from '@/design-system/theme/colors';
import { signInTexts } from '../texts/signInTexts';

/** The app's coin. In test builds the colour around it tells to which servers the app talks. */
export const CoinBadge = observer(function CoinBadge() {
  return (
    <View testID="welcomeGesture" style={[styles.badge, { backgroundColor: environmentColor() }]}>
      <ImageSourceView source={signInTexts.loginCoinIcon} style={styles.coin} />
    </View>
  );
});

function environmentColor(): string | undefined {
  const { apiEnvironment, contentEnvironment } = BuildEnvironment;
  if (apiEnvironment === 'sandbox') return undefined;
  if (apiEnvironment === 'sit') return colors.amber;
  if (apiEnvironment === 'prod') return contentEnvironment === 'prod' ? undefined : colors.focusBlue;
  return contentEnvironment === 'prod' ? '#008E4A' : colors.errorRed;
}

const styles = StyleSheet.create({
  badge: { borderRadius: 8, padding: 4, margin: -4 },
  coin: { width: 44, height: 44 },
});
