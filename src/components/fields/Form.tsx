import { observer } from 'mobx-react-lite';
import { createContext, type ReactNode, type RefObject, useContext, useEffect, useRef, useState } from 'react';
import type { HostInstance } from 'react-native';
import { moveFocusTo } from '@/platform/moveFocusTo';
import { type PageScroll, PageScrollContext } from '../frames/PageScroll';

/** With the page on which each of them stands. */
type WrongFields = Map<HostInstance, PageScroll | undefined>;

const WrongFieldsContext = createContext<WrongFields>(new Map());

interface FormProps {
  children: ReactNode;
  /** How often the page has refused what was typed. */
  refusals: number;
}

/** Takes people to the first field that is wrong, each time that the page refuses what was typed. */
export const Form = observer(function Form({ children, refusals }: FormProps) {
  const [wrongFields] = useState<WrongFields>(() => new Map());
  // Controllers may outlive their page, which begins in peace.
  const knownRefusals = useRef(refusals);
  useEffect(() => {
    if (refusals !== knownRefusals.current) void goToFirst(wrongFields);
    knownRefusals.current = refusals;
  }, [refusals, wrongFields]);
  return <WrongFieldsContext value={wrongFields}>{children}</WrongFieldsContext>;
});

/** For everything that can be filled in: tells the form around it whether it is wrong. */
export function useWrongField(field: RefObject<HostInstance | null>, isWrong: boolean) {
  const wrongFields = useContext(WrongFieldsContext);
  const pageScroll = useContext(PageScrollContext);
  useEffect(() => {
    const view = field.current;
    if (!isWrong || !view) return;
    wrongFields.set(view, pageScroll);
    return () => void wrongFields.delete(view);
  }, [field, isWrong, wrongFields, pageScroll]);
}

async function goToFirst(fields: WrongFields) {
  const tops = await Promise.all([...fields.keys()].map(async view => ({ view, top: await topOf(view) })));
  const [first] = tops.sort((a, b) => a.top - b.top);
  if (!first) return;
  fields.get(first.view)?.raise(first.view);
  moveFocusTo(first.view);
}

const topOf = (view: HostInstance) =>
  new Promise<number>(resolve => view.measureInWindow((_left, top) => resolve(top)));
