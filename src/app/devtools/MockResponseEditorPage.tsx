import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, TextInput, type TextInputProps, View } from 'react-native';
import { BaseDialog } from '@/components/dialogs/BaseDialog';
import { FieldError } from '@/components/fields/FieldError';
import { FormState } from '@/components/fields/FormState';
import { DropdownSelector } from '@/components/selectors/selectorFamily';
import { controllerOf } from '@/core/scopes/useController';
import { PrimaryButton } from '@/design-system/buttons/DesignButton';
import { AppText } from '@/design-system/text/AppText';
import { textStyle } from '@/design-system/text/textStyles';
import { colors } from '@/design-system/theme/colors';
import {
  faultOfEndpoint,
  faultOfResponse,
  httpMethods,
  type MockApiResponse,
  MockResponseRegistry,
} from './mockResponses';

interface MockResponseEditorPageProps {
  /** The response to change; without one a new one is added. */
  entry?: MockApiResponse;
  onClose(): void;
}

const blank: MockApiResponse = { method: 'GET', path: '', body: '', status: 200 };
const methods = httpMethods.map(method => ({ value: method, label: method }));

export const MockResponseEditorPage = observer(function MockResponseEditorPage(props: MockResponseEditorPageProps) {
  const { entry, onClose } = props;
  const [{ values, errors, change, accept }] = useState(() => new FormState(entry ?? blank));
  const save = () => {
    if (!accept({ path: faultOfEndpoint(values.path), body: faultOfResponse(values.body) })) return;
    const registry = controllerOf(MockResponseRegistry);
    if (entry) registry.removeResponses([entry]);
    registry.addResponses([values]);
    onClose();
  };
  return (
    <BaseDialog
      type="wideSheet"
      title={entry ? 'Edit Mock Response' : 'Add Mock Response'}
      onClose={onClose}
      buttons={<PrimaryButton onPress={save}>{entry ? 'Update' : 'Add'}</PrimaryButton>}
    >
      <View style={styles.fields}>
        <DropdownSelector
          aria-label="Method"
          items={methods}
          value={values.method}
          onChange={method => change({ method })}
        />
        <Field
          label="Endpoint"
          placeholder="/example-endpoint"
          value={values.path}
          errorText={errors.path}
          onChangeText={path => change({ path })}
        />
        <Field
          label="Response"
          placeholder={'{"key": "value"}'}
          multiline
          numberOfLines={6}
          value={values.body}
          errorText={errors.body}
          onChangeText={body => change({ body })}
        />
      </View>
    </BaseDialog>
  );
});

const Field = observer(function Field({ label, errorText, ...input }: TextInputProps & FieldProps) {
  return (
    <View>
      <AppText token="bodyText2">{label}</AppText>
      <TextInput
        {...input}
        aria-label={label}
        autoCapitalize="none"
        autoCorrect={false}
        placeholderTextColor={colors.textGrey}
        style={[textStyle('bodyText1'), styles.input]}
      />
      <FieldError aria-label={errorText}>{errorText}</FieldError>
    </View>
  );
});

interface FieldProps {
  label: string;
  errorText?: string;
}

const styles = StyleSheet.create({
  fields: { gap: 16 },
  input: {
    padding: 10,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.trackGrey,
    color: colors.textNavy,
    textAlignVertical: 'top',
  },
});
