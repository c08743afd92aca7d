import { BlurView } from 'expo-blur';
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** Keeps clock and battery readable over whatever a page scrolls below them. */
export const StatusBarVeil = observer(function StatusBarVeil() {
  const { top } = useSafeAreaInsets();
  return <BlurView intensity={10} tint="light" style={[styles.veil, { height: top }]} />;
});

const styles = StyleSheet.create({
  veil: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    backgroundColor: 'rgba(220, 223, 224, 0.5)',
    pointerEvents: 'none',
  },
});
