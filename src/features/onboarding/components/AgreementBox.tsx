import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { Animated, ScrollView, StyleSheet } from 'react-native';
import { WhiteCard } from '@/components/frames/WhiteCard';
import { eulaHtmlUnescaped } from '@/content/legalTexts';
import { DesignHtmlText } from '@/design-system/html/DesignHtmlText';
import { DesignSizeScaling } from '@/design-system/scaling/DesignSizeScaling';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { ExternalLinkLauncher } from '@/navigation/links/ExternalLinkLauncher';

const barMargin = 16;

/** The licence agreement in a box of its own, with a scroll bar that always tells that there is more to read. */
export const AgreementBox = observer(function AgreementBox() {
  const { primary } = useDesignTheme().colors;
  const height = DesignSizeScaling.scaledHeight(275);
  const [offset] = useState(() => new Animated.Value(0));
  const [textHeight, setTextHeight] = useState(height);
  const barRoom = height - 2 * barMargin;
  const barHeight = Math.max(32, (barRoom * height) / textHeight);
  const translateY = offset.interpolate({
    inputRange: [0, Math.max(1, textHeight - height)],
    outputRange: [0, barRoom - barHeight],
    extrapolate: 'clamp',
  });
  return (
    <WhiteCard style={[styles.box, { height }]}>
      <ScrollView
        nestedScrollEnabled
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onContentSizeChange={(_width, contentHeight) => setTextHeight(contentHeight)}
        onScroll={({ nativeEvent }) => offset.setValue(nativeEvent.contentOffset.y)}
        contentContainerStyle={styles.text}
      >
        <DesignHtmlText
          html={eulaHtmlUnescaped()}
          token="bodyText2"
          hasMargins
          onLinkTap={ExternalLinkLauncher.openLink}
        />
      </ScrollView>
      <Animated.View
        style={[styles.bar, { height: barHeight, backgroundColor: primary, transform: [{ translateY }] }]}
      />
    </WhiteCard>
  );
});

const styles = StyleSheet.create({
  box: { padding: 0, overflow: 'hidden' },
  text: { padding: 20, paddingRight: 24 },
  bar: { position: 'absolute', top: barMargin, right: 6, width: 4, borderRadius: 2 },
});
