import { observer } from 'mobx-react-lite';
import { EditBox, type EditBoxProps } from './EditBox';

/** For numbers on the settings pages, most of them with a tool tip. */
export const PasswordEditBox = editBoxWith({ keyboard: 'number', inputTestID: 'account_setting_edittext_icons' });

/** For card and account numbers before sign-in. */
export const CounterEditBox = editBoxWith({ requiredText: '', inputTestID: 'edittext_icons' });

/** For whatever else proves who somebody is. */
export const MaskedTextField = editBoxWith({
  requiredText: '',
  inputTestID: 'verifyIdEnterCodeField',
  errorTestID: 'wrongAccountNumberError',
});

/** For passwords; a `RequirementsBubble` or `RequirementsList` says which rules they meet. */
export const PasswordRuleField = editBoxWith({ secret: 'untilShown', inputTestID: 'text' });

function editBoxWith(presets: Partial<EditBoxProps>) {
  return observer(function PresetEditBox(props: EditBoxProps) {
    return <EditBox {...presets} {...props} />;
  });
}
