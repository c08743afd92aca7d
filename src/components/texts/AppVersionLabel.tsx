import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { pageTexts, text } from '@/content/pageTexts';
import { DesignSizeScaling } from '@/design-system/scaling/DesignSizeScaling';
import { AppText } from '@/design-system/text/AppText';

const texts = pageTexts('loginPage', { loginPageAppVersion: text('login-page-app-version', 'App Version: ') });

/** Stands at the end of the sign-in page and of the menu. */
export const AppVersionLabel = observer(function AppVersionLabel({ version }: { version: string }) {
  return (
    <AppText token="bodyText2" style={[styles.label, { marginVertical: DesignSizeScaling.scaledHeight(24) }]}>
      {texts.loginPageAppVersion + version}
    </AppText>
  );
});

const styles = StyleSheet.create({ label: { textAlign: 'center' } });
