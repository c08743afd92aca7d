import { LinearGradient } from 'expo-linear-gradient';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { EntryBlock } from '../motion/EntryBlock';
import { TapOutside } from '../overlays/TapOutside';

const corner = { x: 1, y: 1 };
const bottom = { x: 0, y: 1 };

/** From the top (left) to `end`: in the bank's own palette, and in that of a store. */
const backdrops = {
  error: { end: corner, unified: ['#7A428280', '#E03C3180'], store: ['#7A428280', '#E03C3180'] },
  notice: { end: corner, unified: ['#59BEC980', '#007DBA80'], store: ['#99999980', '#33333380'] },
  sheet: { end: bottom, unified: ['#59BEC980', '#007DBA80'], store: ['#333F4880', '#007DBA80'] },
  cardLocked: { end: bottom, unified: ['#59BEC980', '#007DBA80'], store: ['#0000004D', '#00000080'] },
  leaving: { end: bottom, unified: ['#1C819533', '#1C819580'], store: ['#99999933', '#99999980'] },
  requirements: { end: bottom, unified: ['#1C819566', '#1C819566'], store: ['#99999980', '#99999980'] },
  clear: { end: bottom, unified: ['#FFFFFF00', '#FFFFFF00'], store: ['#FFFFFF00', '#FFFFFF00'] },
  toolTip: { end: bottom, unified: ['#1C819566', '#1C819566'], store: ['#9999994D', '#9999994D'] },
} as const;

export type BackdropKind = keyof typeof backdrops;

/** Tints the page behind a dialog. */
export const Backdrop = observer(function Backdrop({ kind, onPress }: { kind: BackdropKind; onPress?(): void }) {
  const { usesUnifiedBranding } = useDesignTheme();
  const { end, unified, store } = backdrops[kind];
  const [openedAtMs] = useState(Date.now);
  // Nobody means to close what is only coming in, such as those who tap twice to open it.
  const close = () => Date.now() - openedAtMs > 1000 && onPress?.();
  return (
    <EntryBlock fadeOnly style={StyleSheet.absoluteFill}>
      <LinearGradient colors={usesUnifiedBranding ? unified : store} end={end} style={StyleSheet.absoluteFill} />
      {onPress ? <TapOutside onPress={close} /> : null}
    </EntryBlock>
  );
});
