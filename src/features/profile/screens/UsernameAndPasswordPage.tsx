import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useTrackedPage } from '@/analytics/useTrackedPage';
import { FetchedPart } from '@/components/loader/FetchedPart';
import { withLineBreaks } from '@/content/pageTexts';
import { useController } from '@/core/scopes/useController';
import { formatShortDate } from '@/core/util/dates/formatDate';
import { AppText } from '@/design-system/text/AppText';
import { UsernamePasswordRoutes } from '@/navigation/destinations/UsernamePasswordRoutes';
import { ProfileDataRow } from '../components/ProfileDataRow';
import { ProfilePage } from '../components/ProfilePage';
import { ProfileController } from '../controllers/ProfileController';
import type { ProfileInfo } from '../data/profileInfo';
import { credentialsTexts as texts } from '../texts/credentialsTexts';
import { profileTexts } from '../texts/profileTexts';

/** How the cardholder signs in. */
export const UsernameAndPasswordPage = observer(function UsernameAndPasswordPage() {
  const { profileInfo } = useController(ProfileController);
  useTrackedPage('Username & Password', { loggedIn: true });
  return (
    <ProfilePage title={withLineBreaks(texts.title)} background={profileTexts.background}>
      {() => (
        <View style={styles.page}>
          <AppText>{texts.description}</AppText>
          <FetchedPart of={profileInfo}>{profile => <Credentials {...profile} />}</FetchedPart>
        </View>
      )}
    </ProfilePage>
  );
});

const Credentials = observer(function Credentials({ username, passwordUpdatedDate }: ProfileInfo) {
  const lastUpdated = passwordUpdatedDate ? ` (${texts.lastUpdated} ${formatShortDate(passwordUpdatedDate)})` : '';
  return (
    <View style={styles.rows}>
      <ProfileDataRow
        label={texts.username}
        aria-label={texts.usernameAccessibility}
        testID="editUsernameProfile"
        onPress={UsernamePasswordRoutes.pushEditUsername}
      >
        {username}
      </ProfileDataRow>
      <ProfileDataRow
        label={`${texts.password}${lastUpdated}`}
        aria-label={texts.passwordAccessibility}
        testID="editPasswordProfile"
        onPress={UsernamePasswordRoutes.pushEditPassword}
      >
        {'•'.repeat(13)}
      </ProfileDataRow>
    </View>
  );
});

const styles = StyleSheet.create({ page: { gap: 20 }, rows: { gap: 8 } });
