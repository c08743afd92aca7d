import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTrackedPage } from '@/analytics/useTrackedPage';
import { NewUsernameField } from '@/components/fields/NewUsernameField';
import { RequirementsList } from '@/components/fields/RequirementsList';
import { AppText } from '@/design-system/text/AppText';
import { ProfileForm } from '../components/ProfileForm';
import { ProfilePage } from '../components/ProfilePage';
import { EditUsernameController } from '../controllers/EditUsernameController';
import { credentialsTexts } from '../texts/credentialsTexts';
import { editPasswordTexts } from '../texts/editPasswordTexts';
import { editUsernameTexts as texts } from '../texts/editUsernameTexts';

export const EditUsernamePage = observer(function EditUsernamePage() {
  const [username] = useState(() => new EditUsernameController());
  const { form, considerations } = username;
  useTrackedPage('Edit Username', { loggedIn: true });
  return (
    <ProfilePage title={texts.title}>
      {() => (
        <ProfileForm
          form={form}
          texts={{
            submit: editPasswordTexts.submit,
            submitAccessibility: texts.submitAccessibility,
            cancel: editPasswordTexts.cancel,
            cancelAccessibility: texts.cancelAccessibility,
          }}
          testIDs={['editUsernameSaveButton', 'editUsernameCancelButton']}
          onSubmit={() => username.submit()}
        >
          <AppText>{texts.description}</AppText>
          <NewUsernameField
            label={texts.username}
            aria-label={credentialsTexts.usernameAccessibility}
            testID="editUsername"
            rules={considerations}
            value={form.values.username ?? ''}
            errorText={username.error}
            onChangeText={name => form.change({ username: name })}
          />
          <View style={styles.considerations}>
            <AppText role="heading" token="bodyText2">
              {texts.considerations}
            </AppText>
            <RequirementsList items={considerations} />
          </View>
        </ProfileForm>
      )}
    </ProfilePage>
  );
});

const styles = StyleSheet.create({ considerations: { gap: 12 } });
