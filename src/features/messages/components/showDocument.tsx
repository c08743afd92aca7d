import { observer } from 'mobx-react-lite';
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Backdrop } from '@/components/dialogs/Backdrop';
import { DialogHeader } from '@/components/dialogs/DialogHeader';
import { showDialog } from '@/components/dialogs/showDialog';
import { EntryBlock } from '@/components/motion/EntryBlock';
import { PdfPages } from '@/components/pdf/PdfPages';
import { OptionalReplayMask } from '@/components/replay/OptionalReplayMask';
import { createTimeBasedUuid } from '@/core/storage/createTimeBasedUuid';
import { Picture } from '@/design-system/pictures/Picture';
import { colors } from '@/design-system/theme/colors';
import { writeTemporaryFile } from '@/platform/temporaryFiles';
import { useAnnouncement } from '@/platform/useAnnouncement';
import { kindOf } from '../data/documents';
import { messageDetailTexts as texts } from '../texts/messageDetailTexts';

interface DocumentProps {
  bytes: Uint8Array;
}

/** Shows a picture or the pages of a PDF in a sheet over the conversation. */
export function showDocument(bytes: Uint8Array) {
  void showDialog<true>(close => <AttachmentReviewView bytes={bytes} onClose={() => close(true)} />, {
    name: 'SMC-View Attachment Dialog',
    backAnswer: true,
  });
}

const AttachmentReviewView = observer(function AttachmentReviewView(props: DocumentProps & { onClose(): void }) {
  const { bytes, onClose } = props;
  const { top, bottom } = useSafeAreaInsets();
  useAnnouncement(texts.reviewAttachment);
  return (
    <View role="dialog" aria-modal tabIndex={-1} aria-label={texts.reviewAttachment} style={styles.dialog}>
      <Backdrop kind="sheet" onPress={onClose} />
      <EntryBlock style={[styles.sheet, { marginTop: top + 24, paddingBottom: bottom }]}>
        <DialogHeader title={texts.reviewAttachment} onClose={onClose} />
        <OptionalReplayMask mask style={styles.document}>
          {kindOf(bytes) === 'picture' ? <WholePicture bytes={bytes} /> : <PdfPages bytes={bytes} />}
        </OptionalReplayMask>
      </EntryBlock>
    </View>
  );
});

const WholePicture = observer(function WholePicture({ bytes }: DocumentProps) {
  const uri = useMemo(() => writeTemporaryFile(createTimeBasedUuid(), bytes), [bytes]);
  return <Picture source={{ uri }} aria-label={texts.reviewAttachment} style={styles.picture} />;
});

const styles = StyleSheet.create({
  dialog: { ...StyleSheet.absoluteFill, outlineColor: 'transparent' },
  sheet: {
    flex: 1,
    gap: 16,
    paddingTop: 20,
    paddingHorizontal: 20,
    borderTopLeftRadius: 30,
    borderTopRightRadius: 30,
    backgroundColor: colors.white,
  },
  document: { flex: 1 },
  picture: { flex: 1, marginBottom: 20 },
});
