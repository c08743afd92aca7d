/*
 * Draws a white pill in the primary colour of the theme, and says "Expanded" to screen readers
 * after a tap. It keeps nothing about the list: the caller's `onPress` has to bring the further
 * entries.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { announce } from '@/platform/announce';
import { DesignSizeScaling } from '../scaling/DesignSizeScaling';
import { FittedText } from '../text/FittedText';
import { colors } from '../theme/colors';
import { useDesignTheme } from '../theme/useDesignTheme';
import { TapArea } from '../touch/TapArea';
import { touchSlop } from '../touch/touchSlop';

interface LoadMoreButtonProps {
  /** The label. */
  children: string;
  onPress(): void;
  'aria-label'?: string;
  testID?: string;
}

/** Ends a list that has more to show. */
export const LoadMoreButton = observer(function LoadMoreButton(props: LoadMoreButtonProps) {
  // `onPress` is taken out because it gets wrapped below. The others are spread after the default
  // `testID`, so a caller's own one wins.
  const { children, onPress, ...others } = props;
  const { primary } = useDesignTheme().colors;
  // This is the least width; a longer label makes the pill wider. The height is fixed, and half of
  // it is the radius, which keeps the ends round at each scale.
  const width = DesignSizeScaling.scaledWidth(120);
  const height = DesignSizeScaling.scaledHeight(32);
  return (
    <TapArea
      testID="cardSearchLoadMoreButton"
      {...others}
      onPress={() => {
        onPress();
        // Said as soon as `onPress` returns, without waiting for entries that load later. If
        // `onPress` throws, nothing is said.
        announce('Expanded');
      }}
      hitSlop={touchSlop(width, height)}
      style={({ pressed }) => [
        styles.pill,
        { minWidth: width, height, borderRadius: height / 2, borderColor: primary },
        pressed && styles.pressed,
      ]}
    >
      <FittedText token="bodyText2" color={primary}>
        {children}
      </FittedText>
    </TapArea>
  );
});

const styles = StyleSheet.create({
  pill: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 10,
    borderWidth: 1,
    backgroundColor: colors.white,
  },
  pressed: { backgroundColor: colors.bandGrey },
});
