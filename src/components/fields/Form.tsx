import { observer } from 'mobx-react-lite';
import { createContext, type ReactNode, type RefObject, useContext, useEffect, useRef, useState } from 'react';
import { type HostInstance, Keyboard, type TextInput } from 'react-native';
import { useLatestCallback } from '@/core/util/useLatestCallback';
import { moveFocusTo } from '@/platform/moveFocusTo';
import { type PageScroll, PageScrollContext } from '../frames/PageScroll';

interface FormContent {
  /** With the page on which each of them stands. */
  wrongFields: Map<HostInstance, PageScroll | undefined>;
  /** Where people type. */
  inputs: Set<TextInput>;
  submit(): void;
}

const FormContext = createContext<FormContent | undefined>(undefined);

interface FormProps {
  children: ReactNode;
  /** How often the page has refused what was typed. */
  refusals: number;
  /** What the main button does. So does the keyboard's return key in the last field; in the others it leads on. */
  onSubmit?(): void;
}

/** Takes people from field to field, and to the first that is wrong each time that the page refuses what was typed. */
export const Form = observer(function Form({ children, refusals, onSubmit }: FormProps) {
  const submit = useLatestCallback(() => onSubmit?.());
  const [content] = useState<FormContent>(() => ({ wrongFields: new Map(), inputs: new Set(), submit }));
  // Controllers may outlive their page, which begins in peace.
  const knownRefusals = useRef(refusals);
  useEffect(() => {
    if (refusals !== knownRefusals.current) void goToFirst(content.wrongFields);
    knownRefusals.current = refusals;
  }, [refusals, content]);
  return <FormContext value={content}>{children}</FormContext>;
});

/** For everything that can be filled in: tells the form around it whether it is wrong. */
export function useWrongField(field: RefObject<HostInstance | null>, isWrong: boolean) {
  const form = useContext(FormContext);
  const pageScroll = useContext(PageScrollContext);
  useEffect(() => {
    const view = field.current;
    if (!isWrong || !view) return;
    form?.wrongFields.set(view, pageScroll);
    return () => void form?.wrongFields.delete(view);
  }, [field, isWrong, form, pageScroll]);
}

/** For everything with one line to type in: gives what the keyboard's return key does there. */
export function useReturnKey(field: RefObject<TextInput | null>) {
  const form = useContext(FormContext);
  useEffect(() => {
    const input = field.current;
    if (!input) return;
    form?.inputs.add(input);
    return () => void form?.inputs.delete(input);
  }, [field, form]);
  return async () => {
    const inputs: (HostInstance | null)[] = await inTheirOrder(form?.inputs ?? []);
    const next = inputs[inputs.indexOf(field.current) + 1];
    if (next) return next.focus();
    Keyboard.dismiss();
    form?.submit();
  };
}

async function goToFirst(fields: FormContent['wrongFields']) {
  const [first] = await inTheirOrder(fields.keys());
  if (!first) return;
  fields.get(first)?.raise(first);
  moveFocusTo(first);
}

/** As people read them; fields may have come later than those below them. */
async function inTheirOrder<View extends HostInstance>(views: Iterable<View>): Promise<View[]> {
  const places = await Promise.all(Array.from(views, placeOf));
  return places.sort((a, b) => a.top - b.top || a.left - b.left).map(({ view }) => view);
}

const placeOf = <View extends HostInstance>(view: View) =>
  new Promise<{ view: View; left: number; top: number }>(resolve =>
    view.measureInWindow((left, top) => resolve({ view, left, top })),
  );
