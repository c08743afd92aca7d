import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTrackedPage } from '@/analytics/useTrackedPage';
import { PasswordRuleField } from '@/components/fields/editBoxFamily';
import { HiddenUsername } from '@/components/fields/HiddenUsername';
import { NewPasswordField } from '@/components/fields/NewPasswordField';
import { useFetched } from '@/components/loader/useFetched';
import { newPasswordItems } from '@/content/validation/considerations';
import { useController } from '@/core/scopes/useController';
import { formatShortDate } from '@/core/util/dates/formatDate';
import { smartQuoteInputFormatter } from '@/core/util/input/characterFilters';
import { AppText } from '@/design-system/text/AppText';
import { PasswordConsiderations } from '../components/PasswordConsiderations';
import { ProfileForm } from '../components/ProfileForm';
import { ProfilePage } from '../components/ProfilePage';
import { EditPasswordController } from '../controllers/EditPasswordController';
import { ProfileController } from '../controllers/ProfileController';
import { currentPasswordTexts, editPasswordTexts as texts } from '../texts/editPasswordTexts';

export const EditPasswordPage = observer(function EditPasswordPage() {
  useTrackedPage('Edit Password', { loggedIn: true });
  return <ProfilePage title={texts.title}>{() => <PasswordForm />}</ProfilePage>;
});

const PasswordForm = observer(function PasswordForm() {
  const { username = '', passwordUpdatedDate } = useFetched(useController(ProfileController).profileInfo) ?? {};
  const [password] = useState(() => new EditPasswordController());
  const { form } = password;
  const { values, errors, change } = form;
  const rules = newPasswordItems(values.newPassword);
  return (
    <ProfileForm
      form={form}
      texts={texts}
      testIDs={['editPasswordSaveButton', 'editPasswordCancelButton']}
      onSubmit={() => password.submit()}
    >
      <View style={styles.lastUpdate}>
        {passwordUpdatedDate ? (
          <AppText>{`${texts.lastUpdated} ${formatShortDate(passwordUpdatedDate)}`}</AppText>
        ) : null}
      </View>
      <HiddenUsername userName={username} />
      <PasswordRuleField
        label={currentPasswordTexts.label}
        aria-label={currentPasswordTexts.labelAccessibility}
        testID="editPasswordCurrentPassword"
        autoComplete="current-password"
        formatters={passwordFormatters}
        value={values.currentPassword}
        errorText={errors.currentPassword}
        onChangeText={currentPassword => change({ currentPassword })}
      />
      <NewPasswordField
        label={texts.newPassword}
        aria-label={texts.newPasswordAccessibility}
        testID="editPasswordNewPassword"
        rules={rules}
        value={values.newPassword}
        errorText={errors.newPassword}
        onChangeText={newPassword => change({ newPassword })}
      />
      <PasswordConsiderations items={rules} />
      <PasswordRuleField
        label={texts.newPasswordAgain}
        aria-label={texts.newPasswordAgainAccessibility}
        testID="editPasswordVerifyPassword"
        autoComplete="new-password"
        formatters={passwordFormatters}
        value={values.newPasswordAgain}
        errorText={errors.newPasswordAgain}
        onChangeText={newPasswordAgain => change({ newPasswordAgain })}
      />
    </ProfileForm>
  );
});

const passwordFormatters = [smartQuoteInputFormatter];

// The day may come late, and must not move the fields below a finger then.
const styles = StyleSheet.create({ lastUpdate: { minHeight: 44 } });
