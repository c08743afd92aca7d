import { observer } from 'mobx-react-lite';
import { type LayoutChangeEvent, StyleSheet } from 'react-native';
import { colors } from '@/design-system/theme/colors';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { TapArea } from '@/design-system/touch/TapArea';
import { DropdownItemView } from './DropdownItemView';
import { rowHeight } from './placeList';
import type { DropdownItem } from './SelectorProps';

interface SelectorRowProps {
  item: DropdownItem;
  spokenLabel: string;
  isChosen: boolean;
  textSize?: number;
  onPress(): void;
  onLayout?(event: LayoutChangeEvent): void;
  testID?: string;
}

export const SelectorRow = observer(function SelectorRow(props: SelectorRowProps) {
  const { item, spokenLabel, isChosen, textSize, ...pressable } = props;
  const { primary } = useDesignTheme().colors;
  return (
    <TapArea
      {...pressable}
      role="radio"
      aria-label={spokenLabel}
      aria-checked={isChosen}
      style={({ pressed }) => [
        styles.row,
        { backgroundColor: isChosen ? primary : colors.white },
        pressed && styles.pressed,
      ]}
    >
      <DropdownItemView
        item={item}
        color={isChosen ? colors.white : primary}
        textSize={textSize}
        testID={item.testID}
      />
    </TapArea>
  );
});

const styles = StyleSheet.create({
  row: {
    minHeight: rowHeight,
    flexDirection: 'row',
    paddingRight: 10,
    outlineOffset: -2,
  },
  pressed: { opacity: 0.7 },
});
