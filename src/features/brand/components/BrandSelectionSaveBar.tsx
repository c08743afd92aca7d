import { LinearGradient } from 'expo-linear-gradient';
import { observer } from 'mobx-react-lite';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PrimaryButton } from '@/design-system/buttons/DesignButton';
import { DesignSizeScaling } from '@/design-system/scaling/DesignSizeScaling';
import { colors } from '@/design-system/theme/colors';
import { selectionTexts } from '../texts/brandTexts';

/** Stays below the cards, wherever they are scrolled to. */
export const BrandSelectionSaveBar = observer(function BrandSelectionSaveBar({ onSave }: { onSave(): void }) {
  const { bottom } = useSafeAreaInsets();
  const room = DesignSizeScaling.scaledHeight(22);
  return (
    <LinearGradient
      colors={[colors.focusBlue, colors.textNavy]}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 0 }}
      style={{ paddingTop: room, paddingBottom: Math.max(room, bottom) }}
    >
      <PrimaryButton
        testID="brandSelectorSaveButton"
        aria-label={selectionTexts.saveCardCtaAccessibility}
        onPress={onSave}
      >
        {selectionTexts.saveCardCta}
      </PrimaryButton>
    </LinearGradient>
  );
});
