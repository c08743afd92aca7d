import { observer } from 'mobx-react-lite';
import { EditBox, type EditBoxProps } from './EditBox';
import type { FormState } from './FormState';

interface FormFieldProps<Values extends object> extends Omit<EditBoxProps, 'value' | 'errorText' | 'onChangeText'> {
  form: FormState<Values>;
  name: TextsOf<Values>;
}

type TextsOf<Values> = { [Name in keyof Values]: Values[Name] extends string ? Name : never }[keyof Values];

/** An `EditBox` for one of the texts of a form, with what is wrong with it. */
export const FormField = observer(function FormField<Values extends object>(props: FormFieldProps<Values>) {
  const { form, name, ...field } = props;
  return (
    <EditBox
      {...field}
      value={String(form.values[name])}
      errorText={form.errors[name]}
      onChangeText={text => form.change({ [name]: text } as Partial<Values>)}
      onSubmit={field.onSubmit ?? (() => form.checkField(name))}
    />
  );
});
