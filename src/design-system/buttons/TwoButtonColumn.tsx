import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

interface TwoButtonColumnProps {
  /** A `PrimaryButton` and a `SecondaryButton`. */
  children: ReactNode;
  /** Room below them. */
  bottomInset?: number;
}

/** The two ways out of a form, one above the other. */
export const TwoButtonColumn = observer(function TwoButtonColumn({ children, bottomInset }: TwoButtonColumnProps) {
  return <View style={[styles.column, { paddingBottom: bottomInset }]}>{children}</View>;
});

const styles = StyleSheet.create({ column: { alignItems: 'center', gap: 20 } });
