import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { DesignIcon } from '@/design-system/icons/DesignIcon';
import { AppText } from '@/design-system/text/AppText';
import type { FontWeight } from '@/design-system/text/textStyles';
import type { DropdownItem } from './SelectorProps';

interface DropdownItemViewProps {
  item: Pick<DropdownItem, 'label' | 'icon'>;
  color: string;
  weight?: FontWeight;
  textSize?: number;
  testID?: string;
}

/** Shows all of a label, however long: two accounts may differ in nothing but their last digits. */
export const DropdownItemView = observer(function DropdownItemView(props: DropdownItemViewProps) {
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

const styles = StyleSheet.create({
  item: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 8, paddingLeft: 10 },
  label: { flexShrink: 1 },
});
