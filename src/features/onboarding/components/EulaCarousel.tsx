/*
 * Shows three slides, each with a picture beside a title and a text, in a row that snaps from one
 * to the next. The measured width ties it together: it sizes each slide to one page, and it turns
 * the scroll offset into the index that the indicator below displays.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { PaginationIndicator } from '@/components/indicators/PaginationIndicator';
import { ImageSourceView } from '@/design-system/pictures/ImageSourceView';
import { DesignSizeScaling } from '@/design-system/scaling/DesignSizeScaling';
import { AppText } from '@/design-system/text/AppText';
import { colors } from '@/design-system/theme/colors';
import { eulaTexts } from '../texts/eulaTexts';

/**
 * A function, so that the texts are read while the observer draws and not once on import. The
 * asset paths serve as keys and must differ.
 */
const slides = () => [
  {
    image: eulaTexts.eulaCarousel1Image,
    title: eulaTexts.eulaCarousel1Title,
    content: eulaTexts.eulaCarousel1Content,
  },
  {
    image: eulaTexts.eulaCarousel2Image,
    title: eulaTexts.eulaCarousel2Title,
    content: eulaTexts.eulaCarousel2Content,
  },
  {
    image: eulaTexts.eulaCarousel3Image,
    title: eulaTexts.eulaCarousel3Title,
    content: eulaTexts.eulaCarousel3Content,
  },
];

/** Three promises to swipe through. */
export const EulaCarousel = observer(function EulaCarousel() {
  // Zero until the first layout reports the real width, and updated when the layout changes.
  const [width, setWidth] = useState(0);
  // The nearest slide: at a width of 300, an offset of 160 gives 0.53 and so already index 1.
  const [currentIndex, setCurrentIndex] = useState(0);
  const pictureSize = DesignSizeScaling.scaledWidth(140);
  return (
    <View style={styles.carousel} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      <ScrollView
        horizontal
        pagingEnabled
        tabIndex={0}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => setCurrentIndex(Math.round(nativeEvent.contentOffset.x / width))}
      >
        {slides().map(({ image, title, content }) => (
          <View key={image.assetPath} style={[styles.slide, { width }]}>
            <ImageSourceView source={image} style={{ width: pictureSize, height: pictureSize }} />
            <View style={styles.words}>
              <AppText role="heading" token="headline7">
                {title}
              </AppText>
              <AppText token="bodyText2">{content}</AppText>
            </View>
          </View>
        ))}
      </ScrollView>
      <PaginationIndicator
        axis="horizontal"
        count={slides().length}
        currentIndex={currentIndex}
        activeLength={40}
        thickness={6}
        activeColor={colors.plum}
      />
    </View>
  );
});

/**
 * The words take the width that the picture and the gap leave, so long texts wrap inside their
 * slide.
 */
const styles = StyleSheet.create({
  carousel: { gap: 12 },
  slide: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  words: { flex: 1, gap: 8 },
});
