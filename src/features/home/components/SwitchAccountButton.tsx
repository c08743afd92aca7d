/*
 * A round button in the account banner that asks whether to switch to another card. It only tracks
 * the tap and shows the dialog; what follows from the answer is left to the dialog. It needs no
 * props and keeps no state.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { AdobeAnalyticsServices } from '@/analytics/AdobeAnalyticsServices';
import { pageTexts, spokenImage } from '@/content/pageTexts';
import { DesignIcon } from '@/design-system/icons/DesignIcon';
import { colors } from '@/design-system/theme/colors';
import { TapArea } from '@/design-system/touch/TapArea';
import { touchSlop } from '@/design-system/touch/touchSlop';
import { showSwitchAccountDialog } from '@/navigation/shell/showSwitchAccountDialog';

const texts = pageTexts('brandSpecficCommonIcons', { backToCard: spokenImage('back-to-card-icon', 'Log out') });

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

/**
 * Tracked before the dialog appears, so the count includes people who then change their minds. The
 * dialog's outcome is not awaited or used here.
 */
function askToSwitch() {
  AdobeAnalyticsServices.adobeTrackAction('Secure Home', 'Switch Account Icon', { loggedIn: true });
  void showSwitchAccountDialog();
}

/**
 * Width and height match the 32 given to touchSlop above, and the radius is half of it to make a
 * circle. A new size has to be carried to all of them.
 */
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
});
