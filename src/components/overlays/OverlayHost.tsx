import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { OverlayRegistry } from './OverlayRegistry';

/** Draws everything that lies above the pages. There is one, at the root of the app. */
export const OverlayHost = observer(function OverlayHost() {
  return OverlayRegistry.entries.map(entry => (
    <View
      key={entry.key}
      style={[StyleSheet.absoluteFill, entry.passesTouches ? styles.passing : styles.blocking]}
      aria-modal={!entry.passesTouches}
    >
      {entry.element}
    </View>
  ));
});

const styles = StyleSheet.create({
  passing: { pointerEvents: 'box-none' },
  blocking: { pointerEvents: 'auto' },
});
