import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { commonTexts } from '@/content/tables/commonTexts';
import { PageGround } from '../frames/PageGround';
import { FailureNotice } from '../loader/FailureNotice';

/** Stands in for a page that could not be drawn. */
export const BrokenPage = observer(function BrokenPage({ onTryAgain }: { onTryAgain(): void }) {
  return (
    <PageGround testID="brokenPage">
      <View style={styles.content}>
        <FailureNotice onTryAgain={onTryAgain}>{commonTexts.apiGlitchErrorMessage}</FailureNotice>
      </View>
    </PageGround>
  );
});

const styles = StyleSheet.create({ content: { flex: 1, justifyContent: 'center', padding: 28 } });
