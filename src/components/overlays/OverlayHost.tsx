import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { OnShowContext } from '@/platform/OnShowContext';
import { ErrorBoundary } from '../errors/ErrorBoundary';
import { OverlayRegistry, outOfReach } from './OverlayRegistry';
import { useOverlayFocus } from './useOverlayFocus';

/**
 * Draws the pages and everything that lies above them; there is one, at the root of the app. What a dialog covers is
 * out of reach for screen readers and the keyboard, too.
 */
export const OverlayHost = observer(function OverlayHost({ children }: { children: ReactNode }) {
  const { entries } = OverlayRegistry;
  const lastBlocking = entries.findLastIndex(entry => !entry.passesTouches);
  const top = useOverlayFocus(entries[lastBlocking]?.key);
  return (
    <View style={styles.filling}>
      {/* A view that only lays out comes into being when it gets out of reach, and Android would draw all pages anew. */}
      <View collapsable={false} style={styles.filling} {...(lastBlocking >= 0 && outOfReach)}>
        {children}
      </View>
      {entries.map((entry, index) => (
        <View
          key={entry.key}
          ref={index === lastBlocking ? top : undefined}
          tabIndex={-1}
          style={[styles.overlay, entry.passesTouches && styles.passing, entry.isLeaving && styles.untouchable]}
          accessibilityViewIsModal={index === lastBlocking}
          onAccessibilityEscape={entry.onBack}
          {...((entry.isLeaving || index < lastBlocking) && outOfReach)}
        >
          <OnShowContext value={entry.isOnShow}>
            <ErrorBoundary onError={entry.remove}>{entry.element}</ErrorBoundary>
          </OnShowContext>
        </View>
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  filling: { flex: 1 },
  overlay: { ...StyleSheet.absoluteFill, outlineColor: 'transparent' },
  passing: { pointerEvents: 'box-none' },
  untouchable: { pointerEvents: 'none' },
});
