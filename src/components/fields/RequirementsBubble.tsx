import { runInAction } from 'mobx';
import { observer, useLocalObservable } from 'mobx-react-lite';
import { type RefObject, useContext, useEffect } from 'react';
import { Keyboard, type TextInput } from 'react-native';
import type { ConsiderationItem } from '@/content/validation/considerations';
import { useLatestCallback } from '@/core/util/useLatestCallback';
import { PageScrollContext } from '../frames/PageScroll';
import { insertAnimated } from '../overlays/insertAnimated';
import type { OverlayEntry } from '../overlays/OverlayRegistry';
import { RequirementsCard } from './RequirementsCard';

/** Leaves room for the label of a field at the top of the screen. */
const highestField = 100;
const scrollingMs = 400;

interface RequirementsBubbleProps {
  field: RefObject<TextInput | null>;
  title: string;
  items: readonly ConsiderationItem[];
  /** What a screen reader says for the close icon. */
  closeLabel?: string;
  onClose(): void;
}

/**
 * Says below a field what a user name or password has to be like, for as long as the page draws it. The field stays in
 * use meanwhile, and the list follows the typing.
 */
export const RequirementsBubble = observer(function RequirementsBubble(props: RequirementsBubbleProps) {
  const { field, items } = props;
  const pageScroll = useContext(PageScrollContext);
  // The card is drawn above the pages, where new properties do not reach it.
  const list = useLocalObservable(() => ({ items }));
  useEffect(() => runInAction(() => void (list.items = items)), [list, items]);

  const insertBelow = useLatestCallback((fieldBottom: number): OverlayEntry => {
    const { title, closeLabel, onClose } = props;
    const close = () => {
      Keyboard.dismiss();
      overlay.leave(onClose);
    };
    const card = <RequirementsCard {...{ title, closeLabel, list, fieldBottom }} onClose={close} />;
    const overlay = insertAnimated(card, { passesTouches: true, onBack: close });
    return overlay;
  });

  useEffect(() => {
    let isOpen = true;
    let overlay: OverlayEntry | undefined;
    if (field.current) pageScroll?.raiseTo(highestField, field.current);
    const timer = setTimeout(() => {
      field.current?.measureInWindow((_left, top, _width, height) => {
        if (isOpen) overlay = insertBelow(top + height);
      });
    }, scrollingMs);
    return () => {
      isOpen = false;
      clearTimeout(timer);
      overlay?.remove();
    };
  }, [field, pageScroll, insertBelow]);
  return null;
});
