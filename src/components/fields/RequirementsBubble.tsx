import { observer } from 'mobx-react-lite';
import { type RefObject, useContext, useEffect, useState } from 'react';
import { Keyboard, type TextInput } from 'react-native';
import type { ConsiderationItem } from '@/content/validation/considerations';
import { PageScrollContext } from '../frames/PageScroll';
import { AbovePages } from '../overlays/AbovePages';
import { RequirementsCard } from './RequirementsCard';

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
  const { field, onClose, ...card } = props;
  const pageScroll = useContext(PageScrollContext);
  const [fieldBottom, setFieldBottom] = useState<number>();
  useEffect(() => {
    pageScroll?.raise(field.current);
    const timer = setTimeout(() => {
      field.current?.measureInWindow((_left, top, _width, height) => setFieldBottom(top + height));
    }, scrollingMs);
    return () => clearTimeout(timer);
  }, [field, pageScroll]);

  const close = () => {
    Keyboard.dismiss();
    onClose();
  };
  if (fieldBottom === undefined) return null;
  return (
    <AbovePages passesTouches onClose={onClose}>
      <RequirementsCard {...card} fieldBottom={fieldBottom} onClose={close} />
    </AbovePages>
  );
});
