import { observer } from 'mobx-react-lite';
import { useContext } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { colors } from '@/design-system/theme/colors';
import { useAnnouncement } from '@/platform/useAnnouncement';
import { showDialog } from '../dialogs/showDialog';
import { BackIconButton } from '../frames/HeaderRow';
import { usePageSpace } from '../frames/usePageSpace';
import { EntryContext } from '../motion/EntryAnimation';
import { OptionalReplayMask } from '../replay/OptionalReplayMask';
import { PdfPageView } from './PdfView';

interface PdfPageProps {
  bytes: Uint8Array;
  page: number;
  onClose(): void;
}

/** Shows one page of a PDF alone, over everything else: there it can be enlarged. */
export const showPdfPage = (bytes: Uint8Array, page: number) =>
  showDialog<true>(close => <PdfPage bytes={bytes} page={page} onClose={() => close(true)} />, {
    backAnswer: true,
    durationMs: 300,
  });

const PdfPage = observer(function PdfPage({ bytes, page, onClose }: PdfPageProps) {
  const { progress } = useContext(EntryContext);
  const { top } = usePageSpace();
  const label = `Page ${page}`;
  useAnnouncement(label);
  return (
    <Animated.View role="dialog" aria-label={label} style={[styles.page, { transform: [{ scale: progress }] }]}>
      <View style={[styles.header, { paddingTop: top }]}>
        <BackIconButton testID="ZommablePdfWidget" onPress={onClose} />
      </View>
      <OptionalReplayMask mask style={styles.paper}>
        <PdfPageView bytes={bytes} page={page} />
      </OptionalReplayMask>
    </Animated.View>
  );
});

const styles = StyleSheet.create({
  page: { ...StyleSheet.absoluteFill, backgroundColor: colors.white },
  header: { paddingHorizontal: 30, paddingBottom: 12 },
  paper: { flex: 1 },
});
