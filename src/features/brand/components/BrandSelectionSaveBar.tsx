import { LinearGradient } from 'expo-linear-gradient';
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { PrimaryButton } from '@/design-system/buttons/DesignButton';
import { colors } from '@/design-system/theme/colors';
import { selectionTexts } from '../brandTexts';

/** Stays below the cards, wherever they are scrolled to. */
export const BrandSelectionSaveBar = observer(function BrandSelectionSaveBar(props: {
  height: number;
  onSave(): void;
}) {
  return (
    <LinearGradient
      colors={[`${colors.focusBlue}F2`, `${colors.textNavy}F2`]}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 0 }}
      style={[styles.bar, { height: props.height }]}
    >
      <PrimaryButton
        testID="brandSelectorSaveButton"
        aria-label={selectionTexts.saveCardCtaAccessibility}
        onPress={props.onSave}
      >
        {selectionTexts.saveCardCta}
      </PrimaryButton>
    </LinearGradient>
  );
});

const styles = StyleSheet.create({
  bar: { position: 'absolute', left: 0, right: 0, bottom: 0, justifyContent: 'center' },
});
