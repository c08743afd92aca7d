import { observer } from 'mobx-react-lite';
import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { useLatestCallback } from '@/core/util/useLatestCallback';
import { colors } from '@/design-system/theme/colors';
import { type DesignTheme, themeOnPage } from '@/design-system/theme/DesignTheme';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { TapArea } from '@/design-system/touch/TapArea';
import { touchSlop } from '@/design-system/touch/touchSlop';
import { announce } from '@/platform/announce';
import { FieldError } from '../fields/FieldError';
import { FieldLabel } from '../fields/FieldLabel';
import { FieldPill } from '../fields/FieldPill';
import { useWrongField } from '../fields/Form';
import { fieldLook } from '../fields/fieldLook';
import { spokenErrorText } from '../fields/spokenTexts';
import { AbovePages } from '../overlays/AbovePages';
import { SelectorList } from './SelectorList';
import type { SelectorKind, SelectorProps } from './SelectorProps';
import { SelectorHeader } from './SelectorRow';

const height = 40;

/** Lets people choose one thing from a list, which opens below or above it. */
export const Selector = observer(function Selector(props: SelectorProps & SelectorKind) {
  const { items, value, label = '', hint = '', errorText, hasError = errorText !== undefined, disabled } = props;
  const { 'aria-label': purpose = label, isFilled = false, textSize } = props;
  const theme = useDesignTheme();
  const header = useRef<View>(null);
  const [isOpen, setOpen] = useState(false);
  useWrongField(header, hasError);

  const chosen = items.find(item => item.value === value);
  useLostChoice(chosen?.value, value, () => props.onChange(''));
  const spokenError = spokenErrorText(errorText);
  const spokenChoice = chosen?.spokenLabel ?? chosen?.label ?? hint;
  const spokenName = ['Drop Down', purpose, spokenChoice].filter(Boolean).join(', ');

  const toggle = (opens: boolean) => {
    if (opens === isOpen) return;
    setOpen(opens);
    announce(opens ? 'Expanded' : 'Collapsed');
  };

  const { pill, color } = selectorLook(theme, { hasError, isFilled, disabled });
  return (
    <View testID={props.testID}>
      {label ? (
        <FieldLabel
          // White hides what rests below it.
          isFloating={isFilled || hasError || hint !== '' || chosen !== undefined}
          disabled={disabled}
          onPress={() => toggle(true)}
        >
          {label}
        </FieldLabel>
      ) : null}
      <TapArea
        ref={header}
        aria-expanded={isOpen}
        aria-label={`${spokenError} ${spokenName}`.trimStart()}
        disabled={disabled}
        hitSlop={touchSlop(height)}
        onPress={() => toggle(true)}
      >
        <FieldPill height={height} {...pill}>
          <SelectorHeader
            item={chosen ?? { label: hint }}
            color={color}
            weight={chosen || hasError ? 700 : 500}
            textSize={textSize}
          />
        </FieldPill>
      </TapArea>
      {isOpen ? (
        <AbovePages entry="fade" durationMs={150} onClose={() => toggle(false)}>
          <SelectorList {...props} header={header} spokenName={spokenName} onClose={() => toggle(false)} />
        </AbovePages>
      ) : null}
      <FieldError aria-label={spokenError}>{errorText}</FieldError>
    </View>
  );
});

/** What was never offered may be on its way, with a list that is still loading. */
function useLostChoice(offered: string | undefined, value: string | undefined, forget: () => void) {
  const lastOffered = useRef<string>(undefined);
  const forgetIt = useLatestCallback(forget);
  useEffect(() => {
    if (offered === undefined && value && value === lastOffered.current) forgetIt();
    lastOffered.current = offered;
  }, [offered, value, forgetIt]);
}

/** As a field, but with an outline: nothing else tells that it can be tapped. */
function selectorLook(theme: DesignTheme, state: { hasError: boolean; isFilled: boolean; disabled?: boolean }) {
  const { hasError, isFilled, disabled } = state;
  const ownPage = isFilled ? themeOnPage('white', theme) : theme;
  const { pill, color } = fieldLook(ownPage, { hasError, disabled, isFocused: false });
  if (hasError) return { pill, color };
  const ground = isFilled ? colors.white : colors.transparent;
  return { pill: { ...pill, ground, outline: disabled ? color : theme.colors.accent }, color };
}
