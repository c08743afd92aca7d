import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { useNativeDriver } from '@/platform/nativeDriver';
import { DesignIcon } from '../icons/DesignIcon';
import { colors } from '../theme/colors';
import { useDesignTheme } from '../theme/useDesignTheme';
import { TapArea } from '../touch/TapArea';
import { touchSlop } from '../touch/touchSlop';

interface DesignToggleSwitchProps {
  isOn: boolean;
  onTap(): void;
  'aria-label': string;
  disabled?: boolean;
  testID?: string;
}

const track = { width: 70, height: 38 };
const thumbSize = 34;
const way = track.width - thumbSize - 4;

export const DesignToggleSwitch = observer(function DesignToggleSwitch(props: DesignToggleSwitchProps) {
  const { isOn, onTap, ...others } = props;
  const { colors: brandColors } = useDesignTheme();
  const [position] = useState(() => new Animated.Value(isOn ? way : 0));
  useEffect(() => {
    Animated.timing(position, { toValue: isOn ? way : 0, duration: 200, useNativeDriver }).start();
  }, [isOn, position]);
  return (
    <TapArea
      {...others}
      role="switch"
      aria-checked={isOn}
      hitSlop={touchSlop(track.width, track.height)}
      onPress={onTap}
      style={[styles.track, { backgroundColor: isOn ? brandColors.primary : colors.trackGrey }]}
    >
      <Animated.View style={[styles.thumb, { transform: [{ translateX: position }] }]}>
        <DesignIcon icon={isOn ? 'success1' : 'closeInCircle'} size={26} color={brandColors.primary} />
      </Animated.View>
    </TapArea>
  );
});

const styles = StyleSheet.create({
  track: { ...track, borderRadius: track.height / 2, justifyContent: 'center', paddingHorizontal: 2 },
  thumb: {
    width: thumbSize,
    height: thumbSize,
    borderRadius: thumbSize / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.white,
    boxShadow: '0 0 5px 1.5px rgba(0, 0, 0, 0.12)',
  },
});
