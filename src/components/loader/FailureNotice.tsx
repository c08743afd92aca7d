import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { cta, pageTexts } from '@/content/pageTexts';
import { PrimaryButton } from '@/design-system/buttons/DesignButton';
import { AppText } from '@/design-system/text/AppText';

const texts = pageTexts('commonDialogsAndErrors', { tryAgainCta: cta('try-again-cta', 'Try again') });

interface FailureNoticeProps {
  children: string;
  /** Left out where another try would end the same. */
  onTryAgain?(): void;
}

/** In the place of what could not be loaded or drawn: why, and the next try. */
export const FailureNotice = observer(function FailureNotice({ children, onTryAgain }: FailureNoticeProps) {
  return (
    <View style={styles.notice}>
      <AppText role="alert" style={styles.text}>
        {children}
      </AppText>
      {onTryAgain ? <PrimaryButton onPress={onTryAgain}>{texts.tryAgainCta}</PrimaryButton> : null}
    </View>
  );
});

const styles = StyleSheet.create({
  notice: { alignItems: 'center', gap: 24, padding: 16 },
  text: { textAlign: 'center' },
});
