import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { EnvironmentEndpoints } from '@/core/environment/EnvironmentEndpoints';
import { RemotePicture } from '@/design-system/pictures/RemotePicture';
import { AppText } from '@/design-system/text/AppText';
import { colors } from '@/design-system/theme/colors';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { TapArea } from '@/design-system/touch/TapArea';

/** What a card is wide for its height. */
const cardShape = 1.586;
/** What the tile leaves free around the card, its border included. */
const frame = { width: 30, height: 27 };

/** The size of a `BrandCardTile` whose frame is equally wide on all sides of the card. */
export const tileSize = {
  forWidth: (width: number) => ({ width, height: Math.round((width - frame.width) / cardShape + frame.height) }),
  forHeight: (height: number) => ({ width: (height - frame.height) * cardShape + frame.width, height }),
};

interface BrandCardTileProps {
  /** Where the card's picture lies on the content server. */
  picturePath: string;
  /** Stands on the tile until the picture is there, or for good. */
  name: string;
  isSelected: boolean;
  onPress(): void;
  /** Has to give the tile its size; see `tileSize`. */
  style?: StyleProp<ViewStyle>;
  'aria-label': string;
  testID?: string;
  /** A mark that lies on the tile, such as a badge. */
  children?: ReactNode;
}

/** The card of a brand, to be chosen. */
export const BrandCardTile = observer(function BrandCardTile(props: BrandCardTileProps) {
  const { picturePath, name, isSelected, style, children, ...pressable } = props;
  const { usesUnifiedBranding } = useDesignTheme();
  const selected = usesUnifiedBranding ? colors.accentTeal : colors.pressedSlate;
  const frame = isSelected ? selected : colors.white;
  return (
    <TapArea {...pressable} aria-checked={isSelected} style={style}>
      <View style={[styles.card, { borderColor: frame, backgroundColor: frame }]}>
        <View style={styles.picture}>
          <RemotePicture url={picturePath ? EnvironmentEndpoints.contentBaseUrl + picturePath : null} fit="contain">
            <AppText
              size={12}
              weight={600}
              letterSpacing={0}
              numberOfLines={3}
              color={frame === colors.pressedSlate ? colors.white : colors.textNavy}
              style={styles.name}
            >
              {name}
            </AppText>
          </RemotePicture>
        </View>
      </View>
      {children}
    </TapArea>
  );
});

const styles = StyleSheet.create({
  card: {
    flex: 1,
    marginHorizontal: 10,
    marginVertical: 8.5,
    borderRadius: 8,
    borderWidth: 5,
  },
  picture: { flex: 1, justifyContent: 'center', paddingHorizontal: 8, pointerEvents: 'none' },
  name: { textAlign: 'center' },
});
