import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { screenSize } from '@/design-system/scaling/screenSize';
import { colors } from '@/design-system/theme/colors';

// Browsers tell their insets a moment later; without any, nothing would be drawn until then.
const noInsets = { frame: { x: 0, y: 0, width: 0, height: 0 }, insets: { top: 0, left: 0, right: 0, bottom: 0 } };

/** The screen of the phone; in a wide window the app keeps that shape, and lies there as on a desk. */
export const AppFrame = observer(function AppFrame({ children }: { children: ReactNode }) {
  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics ?? noInsets} style={styles.desk}>
      <View style={[styles.screen, { width: screenSize.width }]}>{children}</View>
    </SafeAreaProvider>
  );
});

const styles = StyleSheet.create({
  desk: { backgroundColor: '#DCE3EA' },
  screen: { flex: 1, alignSelf: 'center', backgroundColor: colors.white, overflow: 'hidden' },
});
