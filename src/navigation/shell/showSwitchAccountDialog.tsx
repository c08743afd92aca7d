import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { AdobeAnalyticsServices } from '@/analytics/AdobeAnalyticsServices';
import { BaseDialog } from '@/components/dialogs/BaseDialog';
import { showDialog } from '@/components/dialogs/showDialog';
import { withLogOutNotice } from '@/components/dialogs/withLogOutNotice';
import { brandCommonTexts } from '@/content/tables/brandCommonTexts';
import { commonTexts } from '@/content/tables/commonTexts';
import { PrimaryButton } from '@/design-system/buttons/DesignButton';
import { ImageSourceView } from '@/design-system/pictures/ImageSourceView';
import { AppText } from '@/design-system/text/AppText';
import { signOut } from '../signOut';

type Answer = 'logOut' | 'close';

/**
 * Asks before another card takes the place of the open account, and logs out for it: from the home's own icon, and
 * when a link from outside leads out of the account. False when the cardholder stays.
 */
export async function showSwitchAccountDialog(): Promise<boolean> {
  const answer = await showDialog<Answer>(choose => <SwitchAccountDialog onAnswer={choose} />, {
    backAnswer: 'close',
  });
  if (!answer) return false;
  const button = answer === 'logOut' ? 'Logout Button' : 'Close Button';
  AdobeAnalyticsServices.adobeTrackAction('Secure Home', `Logout to Switch Account Modal ${button}`, {
    loggedIn: true,
  });
  if (answer === 'logOut') await withLogOutNotice('exit', signOut);
  return answer === 'logOut';
}

const SwitchAccountDialog = observer(function SwitchAccountDialog({ onAnswer }: { onAnswer(answer: Answer): void }) {
  return (
    <BaseDialog
      backdrop="leaving"
      title={brandCommonTexts.logoutDialogHeaderTitle}
      closeLabel={commonTexts.logoutIconClose}
      closeTestID="logoutTapAction"
      onClose={() => onAnswer('close')}
      buttons={
        <PrimaryButton
          testID="postLoginAppBarLogOutButton"
          aria-label={brandCommonTexts.logoutDialogPrimaryButtonCtaAccessibility}
          onPress={() => onAnswer('logOut')}
        >
          {brandCommonTexts.logoutDialogPrimaryButtonCta}
        </PrimaryButton>
      }
    >
      <AppText token="bodyText1">{brandCommonTexts.logoutDialogSubHeaderTitle}</AppText>
      <View style={styles.picture}>
        <ImageSourceView source={commonTexts.logoutDialogLogoutIcon} style={styles.image} />
      </View>
    </BaseDialog>
  );
});

const styles = StyleSheet.create({
  picture: { alignItems: 'center', marginTop: 28, marginBottom: 10 },
  image: { width: 113, height: 113 },
});
