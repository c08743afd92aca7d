import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import type { ConsiderationItem } from '@/content/validation/considerations';
import { DesignSizeScaling } from '@/design-system/scaling/DesignSizeScaling';
import { Backdrop } from '../dialogs/Backdrop';
import { DialogCard } from '../dialogs/DialogCard';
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
  const keyboardTop = useKeyboardTop();
  const top = fieldBottom + DesignSizeScaling.scaledHeight(14);
  return (
    <>
      <Backdrop kind="requirements" onPress={onClose} />
      <View style={[styles.place, { top, maxHeight: Math.min(220, keyboardTop - top - 12) }]}>
        <DialogCard
          title={title}
          closeLabel={closeLabel}
          onClose={onClose}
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
  place: { position: 'absolute', left: 28, right: 28 },
  list: { gap: 10 },
  card: { paddingBottom: 20 },
});
