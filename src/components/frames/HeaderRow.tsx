import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { BackIconButton } from './BackIconButton';

/** The way back, and in the middle of the page what it is about. */
export const HeaderRow = observer(function HeaderRow({ onBack, children }: { onBack(): void; children: ReactNode }) {
  return (
    <View style={styles.row}>
      <BackIconButton onPress={onBack} />
      <View style={styles.middle}>{children}</View>
      {/* As wide as the way back. */}
      <View style={styles.counterweight} />
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  middle: { flex: 1 },
  counterweight: { width: 36 },
});
