import { observer } from 'mobx-react-lite';
import { type ReactElement, type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { EntryAnimation, EntryContext, type EntryKind } from '../motion/EntryAnimation';
import { type OverlayEntry, type OverlayOptions, OverlayRegistry, outOfReach } from './OverlayRegistry';

export interface AnimationOptions {
  entry?: EntryKind;
  durationMs?: number;
}

interface AnimatedOverlay extends OverlayEntry {
  /** Goes as it came, and is then removed; `onGone` is told just before that. */
  leave(onGone?: () => void): void;
}

/** Puts something above the pages whose `EntryBlock`s come in together, and go together. */
export function insertAnimated(
  element: ReactElement,
  { entry = 'standard', durationMs, ...options }: OverlayOptions & AnimationOptions = {},
): AnimatedOverlay {
  const animation = new EntryAnimation(entry, durationMs);
  const overlay = OverlayRegistry.insert(<Entering animation={animation}>{element}</Entering>, options);
  const leave = (onGone?: () => void) => {
    if (options.passesTouches) overlay.letGo();
    animation.leave(() => {
      onGone?.();
      overlay.remove();
    });
  };
  return { ...overlay, leave };
}

const Entering = observer(function Entering(props: { animation: EntryAnimation; children: ReactNode }) {
  const { animation, children } = props;
  useEffect(() => {
    animation.enter();
    return () => animation.progress.stopAnimation();
  }, [animation]);
  const { isLeaving } = animation;
  return (
    <EntryContext value={animation}>
      {/* The first tap has counted: others meet neither what is fading away nor the page below. */}
      <View style={[StyleSheet.absoluteFill, isLeaving ? styles.leaving : styles.inUse]} {...(isLeaving && outOfReach)}>
        {children}
      </View>
    </EntryContext>
  );
});

const styles = StyleSheet.create({ inUse: { pointerEvents: 'box-none' }, leaving: { pointerEvents: 'none' } });
