import { observer } from 'mobx-react-lite';
import { useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { commonIconTexts } from '@/content/tables/commonIconTexts';
import type { ConsiderationItem } from '@/content/validation/considerations';
import { EditBox, type EditBoxProps } from './EditBox';
import { RequirementsBubble } from './RequirementsBubble';
import { useSpokenRules } from './useSpokenRules';

export interface FieldWithRulesProps extends Omit<EditBoxProps, 'ref' | 'toolTip'> {
  /** What the value has to be like. Screen readers say it with the label. */
  rules: readonly ConsiderationItem[];
  /** Shows the rules in a bubble: when the field is first used, and with an icon. Pages that list them need none. */
  bubble?: RulesBubble;
  roomBelowField?: number;
}

interface RulesBubble {
  title: string;
  /** When it comes by itself, where that has words of its own. */
  firstTitle?: string;
  /** What a screen reader says for the icon that opens it, and for the one that closes it. */
  openLabel?: string;
  closeLabel?: string;
  openTestID?: string;
}

/** For what somebody makes up, such as a user name or a password. */
export const FieldWithRules = observer(function FieldWithRules(props: FieldWithRulesProps) {
  const { rules, bubble, roomBelowField, ...field } = props;
  const input = useRef<TextInput>(null);
  const [bubbleIs, setBubble] = useState<'new' | 'open' | 'wanted' | 'closed'>('new');
  // By itself it would cover what is wrong, which goes with the first key.
  const showsBubble = bubbleIs === 'wanted' || (bubbleIs === 'open' && field.errorText === undefined);
  const close = () => setBubble('closed');
  useSpokenRules(rules);
  const spokenRules = [commonIconTexts.followTheseConsiderationsAnnouncement, ...rules.map(({ text }) => `* ${text}`)];
  return (
    <>
      <EditBox
        {...field}
        ref={input}
        aria-label={[field['aria-label'] ?? field.label, ...spokenRules].join('\n')}
        toolTip={
          bubble
            ? { onPress: () => setBubble('wanted'), 'aria-label': bubble.openLabel, testID: bubble.openTestID }
            : undefined
        }
        onFocus={() => {
          if (bubbleIs === 'new') setBubble('open');
          field.onFocus?.();
        }}
        onBlur={() => {
          close();
          field.onBlur?.();
        }}
        onSubmit={() => {
          close();
          field.onSubmit?.();
        }}
      />
      {bubble && showsBubble ? (
        <RequirementsBubble
          field={input}
          title={bubbleIs === 'wanted' ? bubble.title : (bubble.firstTitle ?? bubble.title)}
          closeLabel={bubble.closeLabel}
          items={rules}
          roomBelowField={roomBelowField}
          onClose={close}
        />
      ) : null}
    </>
  );
});
