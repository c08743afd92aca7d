import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { newPasswordItems, newUsernameItems } from '@/content/validation/considerations';
import { SettingsBackgroundPage } from '../frames/SettingsBackgroundPage';
import { Form } from './Form';
import { FormState } from './FormState';
import { NewPasswordField } from './NewPasswordField';
import { NewUsernameField } from './NewUsernameField';

export default observer(function RequirementsGallery() {
  const [form] = useState(() => new FormState({ userName: '', password: '' }));
  const { values, errors, change } = form;
  return (
    <Form refusals={form.refusals}>
      <SettingsBackgroundPage title="Sign up" onBack={() => undefined}>
        <NewUsernameField
          label="Username"
          rules={newUsernameItems(values.userName)}
          bubble={{ title: 'Username considerations' }}
          value={values.userName}
          errorText={errors.userName}
          onChangeText={userName => change({ userName })}
        />
        <NewPasswordField
          label="Password"
          rules={newPasswordItems(values.password, values.userName)}
          bubble={{ title: 'Password considerations' }}
          value={values.password}
          errorText={errors.password}
          onChangeText={password => change({ password })}
        />
      </SettingsBackgroundPage>
    </Form>
  );
});
