import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import type { ConsiderationItem } from '@/content/validation/considerations';
import { DesignSizeScaling } from '@/design-system/scaling/DesignSizeScaling';
import { AppText } from '@/design-system/text/AppText';
import { NamedGroup } from '@/design-system/text/NamedGroup';
import { InputValidityIcon } from './InputValidityIcon';

/** What a user name or password has to be like, and what of that it is already. */
export const RequirementsList = observer(function RequirementsList({ items }: { items: readonly ConsiderationItem[] }) {
  return (
    <NamedGroup role="list" aria-label={`List of ${items.length} items`} style={styles.list}>
      {items.map((item, index) => (
        // The editors may empty several texts, and rows keep nothing.
        <RequirementRow key={index} {...item} />
      ))}
    </NamedGroup>
  );
});

/** One line of what a field wants, and whether it has that. */
const RequirementRow = observer(function RequirementRow({ text, state }: ConsiderationItem) {
  // Small phones scale texts down; these stay readable.
  const size = Math.max(12, 12 / DesignSizeScaling.scaledText(1));
  return (
    <View role="listitem" accessible style={styles.row}>
      <View style={styles.icon}>{state ? <InputValidityIcon state={state} /> : null}</View>
      <AppText token="bodyText2" size={size} style={styles.text}>
        {text}
      </AppText>
    </View>
  );
});

const styles = StyleSheet.create({
  list: { gap: 10 },
  row: { flexDirection: 'row', gap: 8 },
  icon: { width: 20, marginTop: -2 },
  text: { flex: 1 },
});
