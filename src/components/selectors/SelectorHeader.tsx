import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { DesignIcon } from '@/design-system/icons/DesignIcon';
import type { FontWeight } from '@/design-system/text/textStyles';
import { DropdownItemView } from './DropdownItemView';
import type { DropdownItem } from './SelectorProps';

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
  header: { flexGrow: 1, flexShrink: 1, flexDirection: 'row', alignItems: 'center', paddingRight: 14 },
});
