import { StyleSheet, View } from 'react-native';
import { colors } from '@/design-system/theme/colors';
import { type OverlayEntry, OverlayRegistry } from '../overlays/OverlayRegistry';
import { AnimatedLoaderView } from './AnimatedLoaderView';

/**
 * The one loader over the whole app, for waits that span several requests and pages. It stays until everybody who
 * asked for it has called `hideLoader`, or until log-out. Where one function does the waiting, use `withLoader`.
 */
class LoaderServiceStore {
  private count = 0;
  private loader?: OverlayEntry;

  showLoader() {
    this.count += 1;
    this.loader ??= OverlayRegistry.insert(
      <View role="status" style={styles.veil}>
        <View style={styles.disc}>
          <AnimatedLoaderView />
        </View>
      </View>,
      { lasts: 'session', onRemoved: () => this.forget() },
    );
  }

  hideLoader() {
    this.count = Math.max(0, this.count - 1);
    if (this.count === 0) this.loader?.remove();
  }

  private forget() {
    this.count = 0;
    this.loader = undefined;
  }
}

export const LoaderService = new LoaderServiceStore();

const styles = StyleSheet.create({
  // Over whatever the page shows there, the ring alone would be hard to see.
  disc: { padding: 20, borderRadius: 45, backgroundColor: colors.white },
  veil: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(0, 0, 0, 0.5)' },
});
