import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { screenSize } from '@/design-system/scaling/screenSize';

// Browsers tell their insets a moment later; without any, nothing would be drawn until then.
const noInsets = { frame: { x: 0, y: 0, width: 0, height: 0 }, insets: { top: 0, left: 0, right: 0, bottom: 0 } };

/** The screen of the phone; in a wide window the app keeps that shape. */
export const AppFrame = observer(function AppFrame({ children }: { children: ReactNode }) {
  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics ?? noInsets}>
      <View style={[styles.screen, { width: screenSize.width }]}>{children}</View>
    </SafeAreaProvider>
  );
});

const styles = StyleSheet.create({ screen: { flex: 1, alignSelf: 'center' } });
