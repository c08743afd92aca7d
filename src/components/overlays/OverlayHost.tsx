import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { OverlayRegistry } from './OverlayRegistry';

// `inert` is the browser's word for it; phones know `aria-hidden`.
const outOfReach = { inert: true, 'aria-hidden': true };

/**
 * Draws the pages and everything that lies above them; there is one, at the root of the app. What a dialog covers is
 * out of reach for screen readers and the keyboard, too.
 */
export const OverlayHost = observer(function OverlayHost({ children }: { children: ReactNode }) {
  const { entries } = OverlayRegistry;
  const lastBlocking = entries.findLastIndex(entry => !entry.passesTouches);
  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <View style={styles.pages} {...(lastBlocking >= 0 && outOfReach)}>
        {children}
      </View>
      {entries.map((entry, index) => (
        <View
          key={entry.key}
          style={[StyleSheet.absoluteFill, entry.passesTouches && styles.passing]}
          aria-modal={index === lastBlocking}
          {...(index < lastBlocking && outOfReach)}
        >
          {entry.element}
        </View>
      ))}
    </SafeAreaProvider>
  );
});

const styles = StyleSheet.create({
  pages: { flex: 1 },
  passing: { pointerEvents: 'box-none' },
});
