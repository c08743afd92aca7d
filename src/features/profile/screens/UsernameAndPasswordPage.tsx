import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useTrackedPage } from '@/analytics/useTrackedPage';
import { FailureNotice } from '@/components/loader/FailureNotice';
import { useFetched } from '@/components/loader/useFetched';
import { withLineBreaks } from '@/content/pageTexts';
import { ContentPlaceholders } from '@/content/placeholders/ContentPlaceholders';
import { useController } from '@/core/scopes/useController';
import { formatShortDate } from '@/core/util/dates/formatDate';
import { AppText } from '@/design-system/text/AppText';
import { UsernamePasswordRoutes } from '@/navigation/destinations/UsernamePasswordRoutes';
import { ProfileDataRow } from '../components/ProfileDataRow';
import { ProfilePage } from '../components/ProfilePage';
import { ProfileController } from '../controllers/ProfileController';
import { credentialsTexts as texts } from '../texts/credentialsTexts';
import { profileTexts } from '../texts/profileTexts';

/** How the cardholder signs in. */
export const UsernameAndPasswordPage = observer(function UsernameAndPasswordPage() {
  useTrackedPage('Username & Password', { loggedIn: true });
  return (
    <ProfilePage title={withLineBreaks(texts.title)} background={profileTexts.background}>
      {() => (
        <View style={styles.page}>
          <AppText>{texts.description}</AppText>
          <Credentials />
        </View>
      )}
    </ProfilePage>
  );
});

/** Both can be changed also while the bank does not say what they are. */
const Credentials = observer(function Credentials() {
  const { profileInfo } = useController(ProfileController);
  const { username = '', passwordUpdatedDate } = useFetched(profileInfo) ?? {};
  const { status, failure, load } = profileInfo;
  const lastUpdated = passwordUpdatedDate ? ` (${texts.lastUpdated} ${formatShortDate(passwordUpdatedDate)})` : '';
  return (
    <View style={styles.rows}>
      <ProfileDataRow
        label={texts.username}
        aria-label={texts.usernameAccessibility}
        testID="editUsernameProfile"
        onPress={UsernamePasswordRoutes.pushEditUsername}
      >
        {/* The row is as high without one: the next must not move below a finger. */}
        {username || ' '}
      </ProfileDataRow>
      <ProfileDataRow
        label={`${texts.password}${lastUpdated}`}
        aria-label={texts.passwordAccessibility}
        testID="editPasswordProfile"
        onPress={UsernamePasswordRoutes.pushEditPassword}
      >
        {'•'.repeat(13)}
      </ProfileDataRow>
      {status === 'failed' && failure ? (
        <FailureNotice onTryAgain={load}>{ContentPlaceholders.fill(failure.message)}</FailureNotice>
      ) : null}
    </View>
  );
});

const styles = StyleSheet.create({ page: { gap: 20 }, rows: { gap: 8 } });
