import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { cta, pageTexts } from '@/content/pageTexts';
import { PrimaryButton } from '@/design-system/buttons/DesignButton';
import { AppText } from '@/design-system/text/AppText';

const texts = pageTexts('commonDialogsAndErrors', { tryAgainCta: cta('try-again-cta', 'Try again') });

/** In the place of what could not be loaded or drawn: why, and the next try. */
export const FailureNotice = observer(function FailureNotice(props: { children: string; onTryAgain(): void }) {
  return (
    <View style={styles.notice}>
      <AppText role="alert" style={styles.text}>
        {props.children}
      </AppText>
      <PrimaryButton onPress={props.onTryAgain}>{texts.tryAgainCta}</PrimaryButton>
    </View>
  );
});

const styles = StyleSheet.create({
  notice: { alignItems: 'center', gap: 24, paddingVertical: 16 },
  text: { textAlign: 'center' },
});
