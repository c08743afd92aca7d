import { observer } from 'mobx-react-lite';
import type { ComponentProps } from 'react';
import { type Insets, Platform, Pressable, type Role, StyleSheet, View } from 'react-native';
import { colors } from '../theme/colors';
import { useTap } from './useTap';

interface TapAreaProps extends Omit<ComponentProps<typeof Pressable>, 'hitSlop' | 'onPress'> {
  onPress?(): void;
  /** How far around it touches count; see `touchSlop`. */
  hitSlop?: Insets;
  /**
   * How far taps have led where each does something else, so that a double tap neither skips nor undoes anything. What
   * says whether it is expanded needs none.
   */
  step?: number | boolean;
}

const isInBrowser = Platform.OS === 'web';
const doNothing = () => undefined;

/**
 * Whatever can be tapped; a button unless it has another role. People feel each tap, so callers play nothing. It fades
 * while pressed, unless its `style` is a function, which can do better.
 */
export const TapArea = observer(function TapArea(props: TapAreaProps) {
  const { role = 'button', hitSlop, step, style, onPress, children, ...others } = props;
  const tap = useTap(onPress, step ?? others['aria-expanded']);
  return (
    <Pressable
      {...others}
      role={role}
      hitSlop={hitSlop}
      style={state => [
        styles.area,
        typeof style === 'function' ? style(state) : [style, state.pressed && styles.pressed],
      ]}
      onPress={tap}
      {...(isInBrowser && role !== 'button' && furtherKeys(role, tap))}
      {...(isInBrowser && inBrowserWords(role, others))}
      // Without it, VoiceOver's double tap touches whatever lies over the middle, such as the tabs over a page.
      {...(!isInBrowser && { onAccessibilityTap: others.disabled ? doNothing : tap })}
    >
      {state => (
        <>
          {isInBrowser && hitSlop ? <HitSlop {...hitSlop} /> : null}
          {typeof children === 'function' ? children(state) : children}
        </>
      )}
    </Pressable>
  );
});

/** `aria-disabled` gets lost there under its own name, and a chosen button is pressed. */
const inBrowserWords = (
  role: Role,
  states: Pick<TapAreaProps, 'aria-disabled' | 'aria-checked' | 'aria-selected'>,
) => ({
  accessibilityDisabled: states['aria-disabled'],
  ...(role === 'button' && {
    'aria-checked': undefined,
    'aria-selected': undefined,
    'aria-pressed': states['aria-checked'] ?? states['aria-selected'],
  }),
});

/**
 * The keys that do nothing there by themselves: the space bar on all but buttons, which people expect for check boxes
 * and the like, and the enter key on links.
 */
const furtherKeys = (role: Role, tap: () => void) => ({
  onKeyDown(event: KeyboardEvent) {
    const isMeant = event.key === ' ' || (event.key === 'Enter' && role === 'link');
    // Not from a link inside, such as that to the terms beside a check box.
    if (!isMeant || event.target !== event.currentTarget) return;
    event.preventDefault();
    tap();
  },
});

/** Browsers know no `hitSlop`, but a child that looks out of its parent does the same. */
const HitSlop = observer(function HitSlop({ left = 0, right = 0, top = 0, bottom = 0 }: Insets) {
  return <View style={{ position: 'absolute', left: -left, right: -right, top: -top, bottom: -bottom }} />;
});

const styles = StyleSheet.create({
  area: { outlineColor: colors.focusBlue, outlineOffset: 2 },
  pressed: { opacity: 0.6 },
});
