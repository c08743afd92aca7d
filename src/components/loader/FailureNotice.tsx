import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { cta, pageTexts } from '@/content/pageTexts';
import { stripHtml } from '@/core/util/formatting/html';
import { PrimaryButton } from '@/design-system/buttons/DesignButton';
import { DesignHtmlText } from '@/design-system/html/DesignHtmlText';
import { useAnnouncement } from '@/platform/useAnnouncement';

const texts = pageTexts('commonDialogsAndErrors', { tryAgainCta: cta('try-again-cta', 'Try again') });

interface FailureNoticeProps {
  /** May hold HTML, as the bank's texts do. */
  children: string;
  /** Left out where another try would end the same. */
  onTryAgain?(): void;
}

/** In the place of what could not be loaded or drawn: why, and the next try. */
export const FailureNotice = observer(function FailureNotice({ children, onTryAgain }: FailureNoticeProps) {
  useAnnouncement(stripHtml(children));
  return (
    <View style={styles.notice}>
      <View role="alert" style={styles.text}>
        <DesignHtmlText html={children} textAlign="center" />
      </View>
      {onTryAgain ? <PrimaryButton onPress={onTryAgain}>{texts.tryAgainCta}</PrimaryButton> : null}
    </View>
  );
});

const styles = StyleSheet.create({
  notice: { alignItems: 'center', gap: 24, padding: 16 },
  text: { alignSelf: 'stretch' },
});
