import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import type { ConsiderationItem } from '@/content/validation/considerations';
import { DesignSizeScaling } from '@/design-system/scaling/DesignSizeScaling';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { DialogCard } from '../dialogs/DialogCard';
import { EntryBlock } from '../motion/EntryBlock';
import { TapOutside } from '../overlays/TapOutside';
import { RequirementRow } from './RequirementRow';
import { useKeyboardTop } from './useKeyboardTop';

interface RequirementsCardProps {
  title: string;
  closeLabel?: string;
  items: readonly ConsiderationItem[];
  /** Counted from the top of the screen. */
  fieldBottom: number;
  onClose(): void;
}

/** Lies between the field and the keyboard, over the tinted page. A tap beside it closes it. */
export const RequirementsCard = observer(function RequirementsCard(props: RequirementsCardProps) {
  const { title, closeLabel, items, fieldBottom, onClose } = props;
  const { usesUnifiedBranding } = useDesignTheme();
  const keyboardTop = useKeyboardTop();
  const top = fieldBottom + DesignSizeScaling.scaledHeight(14);
  return (
    <>
      <EntryBlock fadeOnly style={StyleSheet.absoluteFill}>
        <View style={[styles.tint, { backgroundColor: usesUnifiedBranding ? '#1C819566' : '#99999980' }]} />
        <TapOutside onPress={onClose} />
      </EntryBlock>
      <View style={[styles.place, { top, maxHeight: Math.min(220, keyboardTop - top - 12) }]}>
        <DialogCard
          {...{ title, closeLabel, onClose }}
          titleTestID="widgetTitle"
          closeTestID="userInputToolTipCloseButton"
          style={styles.card}
        >
          <View role="list" style={styles.list} aria-label={`List of ${items.length} items`}>
            {items.map(item => (
              <RequirementRow key={item.text} {...item} />
            ))}
          </View>
        </DialogCard>
      </View>
    </>
  );
});

const styles = StyleSheet.create({
  tint: { flex: 1 },
  place: { position: 'absolute', left: 28, right: 28 },
  list: { gap: 10 },
  card: { paddingBottom: 20 },
});
