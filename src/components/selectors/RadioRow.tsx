import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { DesignRadioButton } from '@/design-system/controls/DesignRadioButton';
import { TapArea } from '@/design-system/touch/TapArea';

interface RadioRowProps {
  isSelected: boolean;
  onSelect(): void;
  disabled?: boolean;
  hasError?: boolean;
  /** All that a screen reader says of the row. */
  'aria-label': string;
  /** What stands beside the button; it has its own links, if any. */
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  radioTestID?: string;
}

/** One of several things to choose from that all stay in sight. A tap anywhere on it chooses it. */
export const RadioRow = observer(function RadioRow(props: RadioRowProps) {
  const { children, style, testID, radioTestID, ...radio } = props;
  const { disabled, onSelect } = radio;
  return (
    <TapArea
      role="none"
      accessible={false}
      tabIndex={-1}
      testID={testID}
      disabled={disabled}
      onPress={onSelect}
      style={[styles.row, style]}
    >
      <DesignRadioButton {...radio} testID={radioTestID} />
      {children}
    </TapArea>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 48 },
});
