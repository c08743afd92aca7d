import { makeAutoObservable } from 'mobx';
import { observer } from 'mobx-react-lite';
import { useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { considerationItems } from '@/content/validation/considerations';
import { FieldValidator } from '@/content/validation/FieldValidator';
import { noUserNameOnPasswordRule, uniquePasswordRule } from '@/content/validation/ValidationRule';
import { SettingsBackgroundPage } from '../frames/SettingsBackgroundPage';
import { PasswordRuleField } from './editBoxFamily';
import { RequirementsBubble } from './RequirementsBubble';

class NewPasswordController {
  password = '';
  showsRules = false;

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  get rules() {
    const rules = [...FieldValidator.rulesFor('registrationPassword'), noUserNameOnPasswordRule('jane_roe')];
    return considerationItems([...rules, uniquePasswordRule], this.password);
  }

  setPassword(password: string) {
    this.password = password;
  }

  showRules() {
    this.showsRules = true;
  }

  hideRules() {
    this.showsRules = false;
  }
}

export default observer(function RequirementsGallery() {
  const field = useRef<TextInput>(null);
  const [form] = useState(() => new NewPasswordController());
  return (
    <SettingsBackgroundPage title="Create a password" onBack={() => undefined}>
      <PasswordRuleField
        ref={field}
        label="New Password"
        value={form.password}
        onChangeText={form.setPassword}
        onFocus={form.showRules}
        onSubmit={form.hideRules}
      />
      {form.showsRules ? (
        <RequirementsBubble field={field} title="Password considerations" items={form.rules} onClose={form.hideRules} />
      ) : null}
    </SettingsBackgroundPage>
  );
});
