import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useTrackedPage } from '@/analytics/useTrackedPage';
import { AlertBannerManager } from '@/components/alerts/AlertBannerManager';
import type { SharedData } from '@/core/models/SharedData';
import { controllerOf } from '@/core/scopes/useController';
import { cutText } from '@/core/util/formatting/cutText';
import { ImageSourceView } from '@/design-system/pictures/ImageSourceView';
import { AppText } from '@/design-system/text/AppText';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { ProfileRoutes } from '@/navigation/destinations/ProfileRoutes';
import { ProfileDataRow } from '../components/ProfileDataRow';
import { ProfilePage } from '../components/ProfilePage';
import { openEditName } from '../controllers/openEditName';
import { formatAddress, spokenAddress } from '../data/address';
import { phoneNumbersOf } from '../data/phoneNumbers';
import { profileTexts as texts } from '../texts/profileTexts';

/** What the bank knows of the cardholder. */
export const EditProfilePage = observer(function EditProfilePage() {
  useTrackedPage('Edit Profile', { loggedIn: true });
  return (
    <ProfilePage title={texts.title} background={texts.background}>
      {account => <ProfileData account={account} />}
    </ProfilePage>
  );
});

const ProfileData = observer(function ProfileData({ account }: { account: SharedData }) {
  const { accent } = useDesignTheme().colors;
  const name = `${account.firstName} ${account.lastName}`;
  const address = formatAddress(account.address);
  const email = account.email.toLowerCase();
  const phone = Object.values(phoneNumbersOf(account)).find(Boolean) ?? '';
  return (
    <View style={styles.rows}>
      <ProfileDataRow
        label={texts.name}
        aria-label={`${texts.nameAccessibility} ${name}`}
        testID="settingsProfileName"
        onPress={() => goOn(openEditName)}
      >
        {name}
      </ProfileDataRow>
      <ProfileDataRow
        label={texts.address}
        aria-label={`${texts.addressAccessibility} ${spokenAddress(account.address)}`}
        testID="settingsProfileAddress"
        onPress={() => goOn(ProfileRoutes.pushEditAddress)}
      >
        {address}
      </ProfileDataRow>
      <ProfileDataRow
        label={texts.email}
        aria-label={`${texts.emailAccessibility} ${email}`}
        testID="settingsProfileEmail"
        onPress={() => goOn(ProfileRoutes.pushEditEmail)}
      >
        {email.length < 24 ? email : `${cutText(email, 23)}...`}
      </ProfileDataRow>
      <ProfileDataRow
        label={texts.phone}
        aria-label={`${texts.phoneAccessibility} ${phone}`}
        testID="settingsProfilePhone"
        onPress={() => goOn(ProfileRoutes.pushEditPhoneNumber)}
      >
        {phone}
      </ProfileDataRow>
      <View>
        <ProfileDataRow
          label={texts.income}
          aria-label={texts.incomeAccessibility}
          testID="settingsProfileIncome"
          onPress={ProfileRoutes.pushEditIncome}
        >
          <ImageSourceView source={texts.incomeMask} tint={accent} style={styles.mask} />
        </ProfileDataRow>
        <AppText token="bodyText2">{texts.incomeInformation}</AppText>
      </View>
    </View>
  );
});

/** Whoever goes on has read what stood above the page. */
function goOn(open: () => unknown) {
  controllerOf(AlertBannerManager).removeFirstDismissible();
  void open();
}

const styles = StyleSheet.create({
  rows: { gap: 8 },
  mask: { width: 48, height: 16 },
});
