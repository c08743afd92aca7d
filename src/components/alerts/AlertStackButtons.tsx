import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { DesignIcon } from '@/design-system/icons/DesignIcon';
import { ImageSourceView } from '@/design-system/pictures/ImageSourceView';
import { screenSize } from '@/design-system/scaling/screenSize';
import { AppText } from '@/design-system/text/AppText';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { TapArea } from '@/design-system/touch/TapArea';
import { touchSlop } from '@/design-system/touch/touchSlop';

const arrow = { url: null, assetPath: 'assets/images/icons/icon_circle_arrow_up.png' };

/** Ends the unfolded stack of alerts. */
export const AlertCollapseBar = observer(function AlertCollapseBar({ onPress }: { onPress(): void }) {
  const { fill, onFill } = useDesignTheme().colors;
  return (
    <View style={[styles.bar, { height: screenSize.height * 0.08, backgroundColor: fill }]}>
      <TapArea testID="AlertShowLessCTA" hitSlop={touchSlop(44, 22)} style={styles.row} onPress={onPress}>
        <ImageSourceView source={arrow} tint={onFill} style={styles.arrow} />
        <AppText token="subtitle3" color={onFill}>
          Show less
        </AppText>
      </TapArea>
    </View>
  );
});

/** Below a stack of alerts of which only the first is shown. */
export const AlertExpandButton = observer(function AlertExpandButton(props: { count: number; onPress(): void }) {
  const { count, onPress } = props;
  const { accent } = useDesignTheme().colors;
  if (count <= 1) return null;
  return (
    <TapArea testID="onExpandAlertButton" hitSlop={touchSlop(44, 42)} style={styles.expandRow} onPress={onPress}>
      <DesignIcon icon="expandCircle" size={20} color={accent} />
      <AppText token="bodyText2" weight={700} color={accent}>
        {`Show ${count - 1} more`}
      </AppText>
    </TapArea>
  );
});

const styles = StyleSheet.create({
  bar: { alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  arrow: { width: 20, height: 20 },
  expandRow: { flexDirection: 'row', alignSelf: 'center', alignItems: 'center', gap: 10, minHeight: 42 },
});
