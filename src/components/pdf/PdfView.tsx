import { observer } from 'mobx-react-lite';
import { useEffect, useMemo, useState } from 'react';
import { AppState, StyleSheet, View } from 'react-native';
import Pdf from 'react-native-pdf';
import { session } from '@/core/session/Session';
import { createTimeBasedUuid } from '@/core/storage/createTimeBasedUuid';
import { useLatestCallback } from '@/core/util/useLatestCallback';
import { AppText } from '@/design-system/text/AppText';
import { colors } from '@/design-system/theme/colors';
import { HapticFeedbackHelper } from '@/platform/HapticFeedbackHelper';
import { writeTemporaryFile } from '@/platform/temporaryFiles';
import type { PdfPageViewProps, PdfViewProps } from './PdfViewProps';

/** All pages, below each other. */
export const PdfView = observer(function PdfView({ bytes, ...props }: PdfViewProps) {
  const uri = useFileOf(bytes);
  const [page, setPage] = useState(1);
  const onPagePress = useLatestCallback((tapped: number) => {
    void HapticFeedbackHelper.play('light');
    props.onPagePress(tapped);
  });
  const onError = useLatestCallback(props.onError);
  // The same element each time: Android would draw the whole file anew.
  const pages = useMemo(
    () => (
      <Pdf
        source={{ uri }}
        fitPolicy={0}
        maxScale={4}
        onPageChanged={setPage}
        onPageSingleTap={onPagePress}
        onError={onError}
        style={styles.filling}
      />
    ),
    [uri, onPagePress, onError],
  );
  return (
    <View style={styles.filling}>
      {pages}
      <AppText token="bodyText2" style={styles.number}>{`Page ${page}`}</AppText>
    </View>
  );
});

/** One page alone, which two fingers enlarge. */
export const PdfPageView = observer(function PdfPageView({ bytes, page }: PdfPageViewProps) {
  const uri = useFileOf(bytes);
  return useMemo(
    () => <Pdf source={{ uri }} page={page} horizontal enablePaging maxScale={4} style={styles.filling} />,
    [uri, page],
  );
});

/**
 * The viewer reads files only. Leaving the app deletes them all, so this one is written again after each return, unless
 * the account was closed meanwhile.
 */
function useFileOf(bytes: Uint8Array): string {
  const file = useMemo(() => {
    const name = `${createTimeBasedUuid()}.pdf`;
    const write = () => writeTemporaryFile(name, bytes);
    return { uri: write(), write, session: session.scope.signal };
  }, [bytes]);
  useEffect(() => {
    const watch = AppState.addEventListener('change', state => {
      if (state === 'active' && !file.session.aborted) file.write();
    });
    return () => watch.remove();
  }, [file]);
  return file.uri;
}

const styles = StyleSheet.create({
  filling: { flex: 1 },
  number: {
    position: 'absolute',
    bottom: 12,
    alignSelf: 'center',
    paddingVertical: 4,
    paddingHorizontal: 12,
    borderRadius: 12,
    backgroundColor: colors.white,
    pointerEvents: 'none',
  },
});
