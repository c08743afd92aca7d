import { FlashList } from '@shopify/flash-list';
import { observer } from 'mobx-react-lite';
import type { PDFDocumentProxy } from 'pdfjs-dist';
import { type PointerEvent, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLatestCallback } from '@/core/util/useLatestCallback';
import { screenSize } from '@/design-system/scaling/screenSize';
import { AppText } from '@/design-system/text/AppText';
import { colors } from '@/design-system/theme/colors';
import { TapArea } from '@/design-system/touch/TapArea';
import { AnimatedLoaderView } from '../loader/AnimatedLoaderView';
import { openPdf } from './openPdf';
import type { PdfPageViewProps, PdfViewProps } from './PdfViewProps';

const enlargement = 2.5;

/** All pages, below each other. */
export const PdfView = observer(function PdfView({ bytes, onPagePress, onError }: PdfViewProps) {
  const pdf = useOpenPdf(bytes, onError);
  if (!pdf) return <Opening />;
  return (
    <FlashList
      testID="itemList"
      data={Array.from({ length: pdf.numPages }, (_, index) => index + 1)}
      renderItem={({ item: page }) => (
        <View style={styles.item}>
          <TapArea style={styles.page} onPress={() => onPagePress(page)}>
            <DrawnPage key={page} pdf={pdf} page={page} />
          </TapArea>
          <AppText token="bodyText2">{`Page ${page}`}</AppText>
        </View>
      )}
    />
  );
});

/** One page alone, which a tap enlarges. Two fingers enlarge whatever a browser shows. */
export const PdfPageView = observer(function PdfPageView({ bytes, page }: PdfPageViewProps) {
  const pdf = useOpenPdf(bytes);
  const place = useRef<HTMLDivElement>(null);
  const tappedSpot = useRef({ left: 0, top: 0 });
  const [isEnlarged, setEnlarged] = useState(false);
  const rememberSpot = ({ clientX, clientY, currentTarget }: PointerEvent<HTMLDivElement>) => {
    const { left, top } = currentTarget.getBoundingClientRect();
    const [x, y] = [clientX - left, clientY - top];
    tappedSpot.current = { left: x * enlargement - x, top: (currentTarget.scrollTop + y) * enlargement - y };
  };
  // What was tapped stays below the finger.
  useLayoutEffect(() => {
    if (isEnlarged) place.current?.scrollTo(tappedSpot.current);
  }, [isEnlarged]);
  if (!pdf) return <Opening />;
  return (
    <div ref={place} style={{ flex: 1, overflow: 'auto' }} onPointerDown={rememberSpot}>
      <TapArea
        aria-checked={isEnlarged}
        step={isEnlarged}
        style={{ width: isEnlarged ? `${100 * enlargement}%` : '100%' }}
        onPress={() => setEnlarged(!isEnlarged)}
      >
        <DrawnPage pdf={pdf} page={page} sharpness={enlargement} />
      </TapArea>
    </div>
  );
});

function useOpenPdf(bytes: Uint8Array, onError = () => {}): PDFDocumentProxy | undefined {
  const [pdf, setPdf] = useState<PDFDocumentProxy>();
  const tellError = useLatestCallback(onError);
  useEffect(() => {
    let isShown = true;
    const opening = openPdf(bytes);
    opening.then(
      opened => isShown && setPdf(opened),
      () => isShown && tellError(),
    );
    return () => {
      isShown = false;
      opening.then(opened => opened.destroy()).catch(() => {});
    };
  }, [bytes, tellError]);
  return pdf;
}

const Opening = observer(function Opening() {
  return (
    <View style={styles.opening}>
      <AnimatedLoaderView />
    </View>
  );
});

interface DrawnPageProps {
  pdf: PDFDocumentProxy;
  page: number;
  /** How often it can be enlarged before it blurs. */
  sharpness?: number;
}

/** As wide as its place. */
const DrawnPage = observer(function DrawnPage({ pdf, page: number, sharpness = 1 }: DrawnPageProps) {
  const canvas = useRef<HTMLCanvasElement>(null);
  const [text, setText] = useState('');
  useEffect(() => {
    const draw = async () => {
      const page = await pdf.getPage(number);
      if (!canvas.current) return;
      const width = screenSize.width * devicePixelRatio * sharpness;
      const viewport = page.getViewport({ scale: width / page.getViewport({ scale: 1 }).width });
      canvas.current.width = viewport.width;
      canvas.current.height = viewport.height;
      await page.render({ canvas: canvas.current, viewport }).promise;
      const { items } = await page.getTextContent();
      setText(items.map(item => ('str' in item ? item.str : '')).join(' '));
    };
    // The file has been closed meanwhile.
    draw().catch(() => {});
  }, [pdf, number, sharpness]);
  return <canvas ref={canvas} role="img" aria-label={text || `Page ${number}`} style={paper} />;
});

const paper = { display: 'block', width: '100%', boxShadow: `0 0 0 1px ${colors.lineGrey}` };

const styles = StyleSheet.create({
  item: { alignItems: 'center', gap: 8, padding: 1, paddingBottom: 20 },
  page: { alignSelf: 'stretch' },
  opening: { alignItems: 'center', paddingVertical: 24 },
});
