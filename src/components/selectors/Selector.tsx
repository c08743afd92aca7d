import { observer } from 'mobx-react-lite';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/design-system/theme/colors';
import type { DesignTheme } from '@/design-system/theme/DesignTheme';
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
  const { items, value, label = '', hint = '', errorText = '', hasError = errorText !== '', disabled } = props;
  const { 'aria-label': purpose = label, isFilled = false, textSize } = props;
  const theme = useDesignTheme();
  const header = useRef<View>(null);
  const [isOpen, setOpen] = useState(false);
  useWrongField(header, hasError);

  const chosen = items.find(item => item.value === value);
  const spokenError = spokenErrorText(errorText);
  const spokenChoice = chosen?.spokenLabel ?? chosen?.label ?? hint;
  const spokenName = ['Drop Down', purpose, spokenChoice].filter(Boolean).join(', ');

  const toggle = (opens: boolean) => {
    if (opens === isOpen) return;
    setOpen(opens);
    announce(opens ? 'Expanded' : 'Collapsed');
  };

  const { pill, color } = selectorLook(theme, { hasError, isFilled });
  return (
    <View testID={props.testID} style={disabled ? styles.disabled : undefined}>
      {label ? <FieldLabel isFloating={hasError || hint !== '' || chosen !== undefined}>{label}</FieldLabel> : null}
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
      {errorText ? <FieldError aria-label={spokenError}>{errorText}</FieldError> : null}
    </View>
  );
});

/** As a field, but with an outline: nothing else tells that it can be tapped. */
function selectorLook(theme: DesignTheme, { hasError, isFilled }: { hasError: boolean; isFilled: boolean }) {
  if (hasError) return fieldLook(theme, { hasError, isFocused: false });
  const { primary, accent } = theme.colors;
  const ground = isFilled ? colors.white : colors.transparent;
  return { pill: { ground, outline: accent, isFilled: false }, color: isFilled ? primary : accent };
}

const styles = StyleSheet.create({ disabled: { opacity: 0.5 } });
