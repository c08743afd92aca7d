import { observer } from 'mobx-react-lite';
import { type RefObject, useContext, useEffect, useState } from 'react';
import { Keyboard, StyleSheet, type TextInput, View } from 'react-native';
import type { ConsiderationItem } from '@/content/validation/considerations';
import { DesignSizeScaling } from '@/design-system/scaling/DesignSizeScaling';
import { Backdrop } from '../dialogs/Backdrop';
import { DialogCard } from '../dialogs/DialogCard';
import { PageScrollContext } from '../frames/PageScroll';
import { AbovePages } from '../overlays/AbovePages';
import { RequirementsList } from './RequirementsList';
import { useKeyboardTop } from './useKeyboardTop';

const scrollingMs = 400;
/** Of the field's label, and of the air around both. */
const roomAboveField = 30;
const margin = 8;

interface RequirementsBubbleProps {
  field: RefObject<TextInput | null>;
  title: string;
  items: readonly ConsiderationItem[];
  /** Of what belongs to the field and stands below it. */
  roomBelowField?: number;
  /** What a screen reader says for the close icon. */
  closeLabel?: string;
  onClose(): void;
}

/**
 * Says below a field what a user name or password has to be like, for as long as the page draws it. The field stays in
 * use meanwhile, and the list follows the typing.
 */
export const RequirementsBubble = observer(function RequirementsBubble(props: RequirementsBubbleProps) {
  const { field, roomBelowField = 0, onClose } = props;
  const pageScroll = useContext(PageScrollContext);
  const keyboardTop = useKeyboardTop();
  const [place, setPlace] = useState<FieldPlace>();
  useEffect(() => {
    pageScroll?.raise(field.current);
    const timer = setTimeout(() => {
      field.current?.measureInWindow((_left, top, _width, height) =>
        setPlace({ top, bottom: top + height + roomBelowField }),
      );
    }, scrollingMs);
    return () => clearTimeout(timer);
  }, [field, roomBelowField, pageScroll, keyboardTop]);

  const close = () => {
    Keyboard.dismiss();
    onClose();
  };
  if (!place) return null;
  return (
    <AbovePages passesTouches onClose={onClose}>
      <RequirementsCard {...props} place={place} keyboardTop={keyboardTop} onClose={close} />
    </AbovePages>
  );
});

/** Counted from the top of the screen. */
interface FieldPlace {
  top: number;
  bottom: number;
}

interface RequirementsCardProps extends RequirementsBubbleProps {
  place: FieldPlace;
  keyboardTop: number;
}

/** Lies between the field and the keyboard. The page is tinted around the field; a tap there closes it. */
const RequirementsCard = observer(function RequirementsCard(props: RequirementsCardProps) {
  const { title, closeLabel, items, place, keyboardTop, onClose } = props;
  const { scaledWidth, scaledHeight } = DesignSizeScaling;
  const top = place.bottom + scaledHeight(14);
  const side = scaledWidth(28);
  return (
    <>
      <View style={[styles.tinted, { top: 0, height: place.top - roomAboveField }]}>
        <Backdrop kind="requirements" onPress={onClose} />
      </View>
      <View style={[styles.tinted, { top: place.bottom + margin, bottom: 0 }]}>
        <Backdrop kind="requirements" onPress={onClose} />
      </View>
      <View
        role="region"
        aria-label={title}
        style={[styles.place, { top, left: side, right: side, maxHeight: keyboardTop - top - margin }]}
      >
        <DialogCard
          title={title}
          closeLabel={closeLabel}
          onClose={onClose}
          titleTestID="widgetTitle"
          closeTestID="userInputToolTipCloseButton"
        >
          <RequirementsList items={items} />
        </DialogCard>
      </View>
    </>
  );
});

const styles = StyleSheet.create({
  tinted: { position: 'absolute', left: 0, right: 0 },
  place: { position: 'absolute' },
});
