import { LinearGradient } from 'expo-linear-gradient';
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { EntryBlock } from '../motion/EntryBlock';

const backdrops = {
  error: { unified: ['#7A428280', '#E03C3180'], store: ['#7A428280', '#E03C3180'] },
  notice: { unified: ['#59BEC980', '#007DBA80'], store: ['#99999980', '#33333380'] },
} as const;

export type BackdropKind = keyof typeof backdrops;

/** Tints the page behind a dialog. */
export const Backdrop = observer(function Backdrop({ kind }: { kind: BackdropKind }) {
  const { usesUnifiedBranding } = useDesignTheme();
  return (
    <EntryBlock fadeOnly style={StyleSheet.absoluteFill}>
      <LinearGradient
        colors={backdrops[kind][usesUnifiedBranding ? 'unified' : 'store']}
        end={{ x: 1, y: 1 }}
        style={StyleSheet.absoluteFill}
      />
    </EntryBlock>
  );
});
