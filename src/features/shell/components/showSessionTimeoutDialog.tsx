import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { BaseDialog } from '@/components/dialogs/BaseDialog';
import { showDialog } from '@/components/dialogs/showDialog';
import { CountdownRing } from '@/components/indicators/CountdownRing';
import { pageTexts, spokenText, text } from '@/content/pageTexts';
import { TertiaryButton } from '@/design-system/buttons/DesignButton';

const titleTexts = pageTexts('secureHomePage', {
  logoutTimerScreenTitleText: text('logout-timer-screen-title-text', 'Time remaining '),
});

const closeTexts = pageTexts('commonDialogsAndErrors', {
  appTimerBottomDialogCloseAction: spokenText('app-timer-bottom-dialog-close-action-accessibility', 'Close'),
});

const logOutTexts = pageTexts('accountSettingMainPage', {
  homePageLogoutCta: text('home-page-logout-cta', 'Log out'),
});

type Answer = 'stay' | 'logOut';

/** Tells somebody who has not touched the app for long that it will close the account, and lets them choose. */
export const showSessionTimeoutDialog = (secondsLeft: number) =>
  showDialog<Answer>(answer => <SessionTimeoutDialog secondsLeft={secondsLeft} onAnswer={answer} />, {
    backAnswer: 'stay',
    // The time would be up for some while the sheet slides out.
    answersAtOnce: true,
    lasts: 'session',
    staysOnTop: true,
  });

interface SessionTimeoutDialogProps {
  secondsLeft: number;
  onAnswer(answer: Answer): void;
}

const SessionTimeoutDialog = observer(function SessionTimeoutDialog(props: SessionTimeoutDialogProps) {
  const { secondsLeft, onAnswer } = props;
  return (
    <BaseDialog
      type="bottomSheet"
      title={titleTexts.logoutTimerScreenTitleText}
      closeLabel={closeTexts.appTimerBottomDialogCloseAction}
      onClose={() => onAnswer('stay')}
      buttons={
        <TertiaryButton testID="logoutAppTimerKey" onPress={() => onAnswer('logOut')}>
          {logOutTexts.homePageLogoutCta}
        </TertiaryButton>
      }
    >
      <View style={styles.ring}>
        <CountdownRing durationMillis={60_000} leftMillis={secondsLeft * 1000} />
      </View>
    </BaseDialog>
  );
});

const styles = StyleSheet.create({ ring: { alignItems: 'center', marginTop: 10 } });
