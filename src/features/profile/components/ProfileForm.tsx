import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Form } from '@/components/fields/Form';
import { PrimaryButton, SecondaryButton } from '@/design-system/buttons/DesignButton';
import { TwoButtonColumn } from '@/design-system/buttons/TwoButtonColumn';
import { router } from '@/navigation/Router';

interface ProfileFormProps {
  form: { refusals: number };
  /** The table of the page has them among its texts. */
  texts: { submit: string; submitAccessibility: string; cancel: string; cancelAccessibility: string };
  /** Of the two buttons. */
  testIDs: [submit: string, cancel: string];
  onSubmit(): void;
  onCancel?(): void;
  children: ReactNode;
}

/** Fields, and below them the two ways on. */
export const ProfileForm = observer(function ProfileForm(props: ProfileFormProps) {
  const { form, texts, testIDs, onSubmit, onCancel = () => router.pop(), children } = props;
  return (
    <Form refusals={form.refusals} onSubmit={onSubmit}>
      <View style={styles.fields}>{children}</View>
      <TwoButtonColumn>
        <PrimaryButton aria-label={texts.submitAccessibility} testID={testIDs[0]} onPress={onSubmit}>
          {texts.submit}
        </PrimaryButton>
        <SecondaryButton aria-label={texts.cancelAccessibility} testID={testIDs[1]} onPress={onCancel}>
          {texts.cancel}
        </SecondaryButton>
      </TwoButtonColumn>
    </Form>
  );
});

const styles = StyleSheet.create({ fields: { gap: 16, paddingBottom: 32 } });
