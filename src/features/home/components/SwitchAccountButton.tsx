import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { AdobeAnalyticsServices } from '@/analytics/AdobeAnalyticsServices';
import { BaseDialog } from '@/components/dialogs/BaseDialog';
import { showDialog } from '@/components/dialogs/showDialog';
import { withLogOutNotice } from '@/components/dialogs/withLogOutNotice';
import { pageTexts, spokenImage } from '@/content/pageTexts';
import { brandCommonTexts } from '@/content/tables/brandCommonTexts';
import { commonTexts } from '@/content/tables/commonTexts';
import { PrimaryButton } from '@/design-system/buttons/DesignButton';
import { DesignIcon } from '@/design-system/icons/DesignIcon';
import { ImageSourceView } from '@/design-system/pictures/ImageSourceView';
import { AppText } from '@/design-system/text/AppText';
import { colors } from '@/design-system/theme/colors';
import { TapArea } from '@/design-system/touch/TapArea';
import { touchSlop } from '@/design-system/touch/touchSlop';
import { signOut } from '@/navigation/signOut';

const texts = pageTexts('brandSpecficCommonIcons', { backToCard: spokenImage('back-to-card-icon', 'Log out') });

const track = (actionName: string) =>
  AdobeAnalyticsServices.adobeTrackAction('Secure Home', actionName, { loggedIn: true });

/** The way to another card, which needs a sign-in of its own. */
export const SwitchAccountButton = observer(function SwitchAccountButton() {
  return (
    <TapArea
      aria-label={texts.backToCard}
      testID="postLoginAppBarLogOutButton"
      hitSlop={touchSlop(32)}
      style={styles.button}
      onPress={askToSwitch}
    >
      <DesignIcon icon="cards" size={18} color={colors.textNavy} />
    </TapArea>
  );
});

async function askToSwitch() {
  track('Switch Account Icon');
  const answer = await showDialog<'logOut' | 'stay'>(choose => <SwitchAccountDialog onAnswer={choose} />, {
    name: 'Bottom Sheet Dialog',
    backAnswer: 'stay',
  });
  if (answer === 'logOut') await withLogOutNotice('exit', signOut);
}

const SwitchAccountDialog = observer(function SwitchAccountDialog(props: {
  onAnswer(answer: 'logOut' | 'stay'): void;
}) {
  return (
    <BaseDialog
      type="bottomSheet"
      title={brandCommonTexts.logoutDialogHeaderTitle}
      closeLabel={commonTexts.logoutIconClose}
      closeTestID="logoutTapAction"
      onClose={() => {
        track('Logout to Switch Account Modal Close Button');
        props.onAnswer('stay');
      }}
      buttons={
        <PrimaryButton
          size="large"
          aria-label={brandCommonTexts.logoutDialogPrimaryButtonCtaAccessibility}
          testID="postLoginAppBarLogOutButton"
          onPress={() => {
            track('Logout to Switch Account Modal Logout Button');
            props.onAnswer('logOut');
          }}
        >
          {brandCommonTexts.logoutDialogPrimaryButtonCta}
        </PrimaryButton>
      }
    >
      <View style={styles.question}>
        <AppText token="bodyText2">{brandCommonTexts.logoutDialogSubHeaderTitle}</AppText>
        <ImageSourceView source={commonTexts.logoutDialogLogoutIcon} style={styles.picture} />
      </View>
    </BaseDialog>
  );
});

const styles = StyleSheet.create({
  button: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: colors.white,
    boxShadow: '0 2px 6px rgba(0, 0, 0, 0.25)',
  },
  question: { gap: 24 },
  picture: { alignSelf: 'center', width: 113, height: 113 },
});
