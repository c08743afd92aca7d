/*
 * Draws a home tile with a title, a logo, a short description and an enroll button. Pressing the
 * button first removes an alert banner and then pushes the enrolment page. The tile does not check
 * who may see it; that choice lies with whoever renders it.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { AlertBannerManager } from '@/components/alerts/AlertBannerManager';
import { HomeTile } from '@/components/frames/HomeTile';
import { pageTexts, text } from '@/content/pageTexts';
import { controllerOf } from '@/core/scopes/useController';
import { SecondaryButton } from '@/design-system/buttons/DesignButton';
import { ImageSourceView } from '@/design-system/pictures/ImageSourceView';
import { AppText } from '@/design-system/text/AppText';
import { AccountVantelRoutes } from '@/navigation/destinations/AccountVantelRoutes';
import { fillVantelLabel } from '../controllers/fillVantelLabel';
import { accountVantelOfferTexts } from '../texts/accountVantelOfferTexts';
import { accountVantelPageTexts } from '../texts/accountVantelPageTexts';

/**
 * The third argument of `enroll` is its spoken label, read below as `enrollAccessibility`.
 */
const texts = pageTexts('accountVantel', {
  description: text(
    'account-vantel-tile-desc',
    'Account Vantel provides peace of mind knowing your eligible account balance can be paid off if an eligible events occurs.',
  ),
  enroll: text('account-vantel-tile-enroll', 'Enroll', 'Enroll account vantel'),
});

/** Leads people who could have payment protection to it. */
export const AccountVantelTile = observer(function AccountVantelTile() {
  const open = () => {
    // Comes before the push, so the banner's removal is already requested when navigation starts.
    // The manager is looked up at the press, not at render.
    controllerOf(AlertBannerManager).removeFirstDismissible();
    // `void` marks the result as deliberately not awaited: the press handler returns without
    // waiting for the page.
    void AccountVantelRoutes.pushAccountVantelPro();
  };
  return (
    <HomeTile>
      <View style={styles.head}>
        <AppText role="heading" token="headline7" letterSpacing={0} style={styles.title}>
          {fillVantelLabel(accountVantelPageTexts.title)}
        </AppText>
        <ImageSourceView source={accountVantelOfferTexts.logo} style={styles.logo} />
      </View>
      <AppText token="bodyText1">{texts.description}</AppText>
      <SecondaryButton testID="accountVantelEnrollButton" aria-label={texts.enrollAccessibility} onPress={open}>
        {fillVantelLabel(texts.enroll)}
      </SecondaryButton>
    </HomeTile>
  );
});

/**
 * The title takes the room left by the fixed 56-point logo, which keeps the logo at the right edge
 * however short the title is.
 */
const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  title: { flex: 1 },
  logo: { width: 56, height: 56 },
});
