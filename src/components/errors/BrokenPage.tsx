import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { cta, pageTexts } from '@/content/pageTexts';
import { commonTexts } from '@/content/tables/commonTexts';
import { PrimaryButton } from '@/design-system/buttons/DesignButton';
import { AppText } from '@/design-system/text/AppText';
import { PageGround } from '../frames/PageGround';

const texts = pageTexts('commonDialogsAndErrors', { tryAgainCta: cta('try-again-cta', 'Try again') });

/** Stands in for a page that could not be drawn. */
export const BrokenPage = observer(function BrokenPage({ onTryAgain }: { onTryAgain(): void }) {
  return (
    <PageGround>
      <View style={styles.content}>
        <AppText role="alert" style={styles.text}>
          {commonTexts.apiGlitchErrorMessage}
        </AppText>
        <PrimaryButton onPress={onTryAgain}>{texts.tryAgainCta}</PrimaryButton>
      </View>
    </PageGround>
  );
});

const styles = StyleSheet.create({
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 32, padding: 28 },
  text: { textAlign: 'center' },
});
