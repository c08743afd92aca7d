import { observer } from 'mobx-react-lite';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { DesignIcon } from '@/design-system/icons/DesignIcon';
import { AppText } from '@/design-system/text/AppText';
import type { FontWeight } from '@/design-system/text/textStyles';
import { colors } from '@/design-system/theme/colors';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { TapArea } from '@/design-system/touch/TapArea';
import type { DropdownItem } from './SelectorProps';
import { rowHeight } from './useListPlace';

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
  const { primary, fill, onFill } = useDesignTheme().colors;
  return (
    <TapArea
      {...pressable}
      role="radio"
      aria-label={spokenLabel}
      aria-checked={isChosen}
      style={({ pressed }) => [
        styles.row,
        { backgroundColor: isChosen ? fill : colors.white },
        pressed && styles.pressed,
      ]}
    >
      <DropdownItemView item={item} color={isChosen ? onFill : primary} textSize={textSize} testID={item.testID} />
    </TapArea>
  );
});

interface DropdownItemViewProps {
  item: Pick<DropdownItem, 'label' | 'icon'>;
  color: string;
  weight?: FontWeight;
  textSize?: number;
  testID?: string;
}

/** Shows all of a label, however long: two accounts may differ in nothing but their last digits. */
const DropdownItemView = observer(function DropdownItemView(props: DropdownItemViewProps) {
  const { item, color, weight, textSize, testID } = props;
  return (
    <View style={styles.item}>
      {item.icon ? <DesignIcon icon={item.icon} size={30} color={color} /> : null}
      <AppText testID={testID} token="bodyText1" size={textSize} weight={weight} color={color} style={styles.label}>
        {item.label}
      </AppText>
    </View>
  );
});

interface SelectorHeaderProps {
  item: Pick<DropdownItem, 'label' | 'icon'>;
  color: string;
  weight: FontWeight;
  textSize?: number;
  height?: number;
  isOpen?: boolean;
  testID?: string;
}

/** What a selector shows of itself, both on the page and beside its open list. */
export const SelectorHeader = observer(function SelectorHeader({ height, isOpen, ...item }: SelectorHeaderProps) {
  return (
    <View style={[styles.header, { minHeight: height }]}>
      <DropdownItemView {...item} />
      <DesignIcon icon={isOpen ? 'collapse' : 'expand'} size={15} color={item.color} />
    </View>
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
  item: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 8, paddingLeft: 10 },
  label: { flexShrink: 1 },
  header: { flexGrow: 1, flexShrink: 1, flexDirection: 'row', alignItems: 'center', paddingRight: 14 },
});
