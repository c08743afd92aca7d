import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import type { ConsiderationItem } from '@/content/validation/considerations';
import { DesignSizeScaling } from '@/design-system/scaling/DesignSizeScaling';
import { AppText } from '@/design-system/text/AppText';
import { InputValidityIcon } from './InputValidityIcon';

/** One line of what a field wants, and whether it has that. */
export const RequirementRow = observer(function RequirementRow({ text, state }: ConsiderationItem) {
  // Small phones scale texts down; these stay readable.
  const size = Math.max(12, 12 / DesignSizeScaling.scaledText(1));
  return (
    <View role="listitem" style={styles.row}>
      <View style={styles.icon}>{state ? <InputValidityIcon state={state} /> : null}</View>
      <AppText token="bodyText2" size={size} style={styles.text}>
        {text}
      </AppText>
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  icon: { width: 20, marginTop: -2 },
  text: { flex: 1 },
});
