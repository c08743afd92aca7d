import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { ImageSourceView } from '@/design-system/pictures/ImageSourceView';
import { screenSize } from '@/design-system/scaling/screenSize';
import { AppText } from '@/design-system/text/AppText';
import { colors } from '@/design-system/theme/colors';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { TapArea } from '@/design-system/touch/TapArea';
import { touchSlop } from '@/design-system/touch/touchSlop';

const arrow = { url: null, assetPath: 'assets/images/icons/icon_circle_arrow_up.png' };

/** Ends the unfolded stack of alerts. */
export const AlertCollapseBar = observer(function AlertCollapseBar({ onPress }: { onPress(): void }) {
  const { primary } = useDesignTheme().colors;
  return (
    <View style={[styles.bar, { height: screenSize.height * 0.08, backgroundColor: primary }]}>
      <TapArea testID="AlertShowLessCTA" hitSlop={touchSlop(44, 22)} style={styles.row} onPress={onPress}>
        <ImageSourceView source={arrow} tint={colors.white} style={styles.arrow} />
        <AppText token="subtitle3" color={colors.white}>
          Show less
        </AppText>
      </TapArea>
    </View>
  );
});

const styles = StyleSheet.create({
  bar: { alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  arrow: { width: 20, height: 20 },
});
