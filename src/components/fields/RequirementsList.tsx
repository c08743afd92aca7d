import { observer } from 'mobx-react-lite';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { fillText } from '@/content/placeholders/fillValues';
import { commonIconTexts } from '@/content/tables/commonIconTexts';
import type { ConsiderationItem } from '@/content/validation/considerations';
import { DesignSizeScaling } from '@/design-system/scaling/DesignSizeScaling';
import { AppText } from '@/design-system/text/AppText';
import { announce } from '@/platform/announce';
import { InputValidityIcon } from './InputValidityIcon';

/**
 * What a user name or password has to be like, and what of that it is already. Screen readers hear of each rule that the
 * typing has changed.
 */
export const RequirementsList = observer(function RequirementsList({ items }: { items: readonly ConsiderationItem[] }) {
  const former = useRef(items);
  useEffect(() => {
    for (const item of items) {
      const before = former.current.find(({ text }) => text === item.text);
      if (before && isMet(before) !== isMet(item)) announce(spokenChange(item));
    }
    former.current = items;
  }, [items]);
  return (
    <View role="list" aria-label={`List of ${items.length} items`} style={styles.list}>
      {items.map(item => (
        <RequirementRow key={item.text} {...item} />
      ))}
    </View>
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

const isMet = ({ state }: ConsiderationItem) => state === 'valid';

function spokenChange(item: ConsiderationItem): string {
  const title = fillText(commonIconTexts.considerationsAnnouncementTitle, { ruleName: item.text });
  const { considerationsAnnouncementFulfilled, considerationsAnnouncementNotFulfilled } = commonIconTexts;
  return `${title} ${isMet(item) ? considerationsAnnouncementFulfilled : considerationsAnnouncementNotFulfilled}`;
}

const styles = StyleSheet.create({
  list: { gap: 10 },
  row: { flexDirection: 'row', gap: 8 },
  icon: { width: 20, marginTop: -2 },
  text: { flex: 1 },
});
