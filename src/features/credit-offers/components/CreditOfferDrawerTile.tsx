import { LinearGradient } from 'expo-linear-gradient';
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { DesignSizeScaling } from '@/design-system/scaling/DesignSizeScaling';
import { AppText } from '@/design-system/text/AppText';
import { colors } from '@/design-system/theme/colors';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { TapArea } from '@/design-system/touch/TapArea';
import { touchSlop } from '@/design-system/touch/touchSlop';

interface CreditOfferDrawerTileProps {
  /** What is on offer, in a few words. */
  children: string;
  learnMoreLabel: string;
  learnMoreTestID: string;
  onLearnMore(): void;
}

/** Looks out from under the payment tile, above it in the same view, with one of the credit offers. */
export const CreditOfferDrawerTile = observer(function CreditOfferDrawerTile(props: CreditOfferDrawerTileProps) {
  const { children, learnMoreLabel, learnMoreTestID, onLearnMore } = props;
  const { usesUnifiedBranding, colors: brand } = useDesignTheme();
  const corner = DesignSizeScaling.scaledRadius20;
  return (
    <LinearGradient
      // Not the brand's own colour: white texts stand on it.
      colors={[usesUnifiedBranding ? colors.textNavy : colors.textCharcoal, brand.primary]}
      style={[
        styles.tile,
        { marginTop: -corner, paddingTop: corner + 18 },
        { borderBottomLeftRadius: corner, borderBottomRightRadius: corner },
      ]}
    >
      <AppText token="headline10" color={colors.white} style={styles.text}>
        {children}
      </AppText>
      <TapArea
        testID={learnMoreTestID}
        hitSlop={touchSlop(120, buttonHeight)}
        style={styles.button}
        onPress={onLearnMore}
      >
        <AppText token="headline10" color={colors.white}>
          {learnMoreLabel}
        </AppText>
      </TapArea>
    </LinearGradient>
  );
});

const buttonHeight = 36;

const styles = StyleSheet.create({
  tile: { alignItems: 'center', gap: 12, paddingHorizontal: 20, paddingBottom: 18 },
  text: { textAlign: 'center' },
  button: {
    minHeight: buttonHeight,
    justifyContent: 'center',
    paddingHorizontal: 24,
    borderRadius: 40,
    borderWidth: 1,
    borderColor: colors.white,
  },
});
