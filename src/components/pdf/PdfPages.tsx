import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { AppText } from '@/design-system/text/AppText';
import { colors } from '@/design-system/theme/colors';
import { useAnnouncement } from '@/platform/useAnnouncement';
import { PdfView } from './PdfView';
import { showPdfPage } from './showPdfPage';

const unreadableText = 'Issue opening document';

/**
 * The pages of a PDF, one below the other. They fill their place and scroll in it; a page that is tapped opens alone,
 * where it can be enlarged. The viewer itself is loaded when it is first needed.
 */
export const PdfPages = observer(function PdfPages({ bytes }: { bytes: Uint8Array }) {
  const [unreadable, setUnreadable] = useState<Uint8Array>();
  const isUnreadable = unreadable === bytes;
  useAnnouncement(isUnreadable ? unreadableText : undefined);
  if (isUnreadable) {
    return (
      <AppText role="alert" color={colors.errorTextRed} style={styles.notice}>
        {unreadableText}
      </AppText>
    );
  }
  return <PdfView bytes={bytes} onPagePress={page => showPdfPage(bytes, page)} onError={() => setUnreadable(bytes)} />;
});

const styles = StyleSheet.create({ notice: { textAlign: 'center', padding: 24 } });
