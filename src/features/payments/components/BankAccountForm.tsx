import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import type { EditBoxProps } from '@/components/fields/EditBox';
import { MaskedTextField } from '@/components/fields/editBoxFamily';
import { Form } from '@/components/fields/Form';
import { WhiteCard } from '@/components/frames/WhiteCard';
import { acceptOnly, limitLength } from '@/core/util/input/characterFilters';
import { PrimaryButton, SecondaryButton } from '@/design-system/buttons/DesignButton';
import { ImageSourceView } from '@/design-system/pictures/ImageSourceView';
import { AppText } from '@/design-system/text/AppText';
import type { BankAccountFormController } from '../controllers/BankAccountFormController';
import { rewardAccountTexts, addPaymentSourceTexts as texts } from '../texts/addPaymentSourceTexts';

interface BankAccountFormProps {
  account: BankAccountFormController;
  /** The bank has the account. */
  onSaved(): void;
  onCancel(): void;
}

/** Asks for a bank account. What it is for stands above, on the page. */
export const BankAccountForm = observer(function BankAccountForm(props: BankAccountFormProps) {
  const { account, onSaved, onCancel } = props;
  const { form, purpose } = account;
  const words = purpose.accountType ? rewardAccountTexts : texts;
  const submit = async () => {
    if (await account.submit()) onSaved();
  };
  const cancel = () => {
    account.trackButton('Cancel');
    onCancel();
  };
  return (
    <Form refusals={form.refusals} onSubmit={submit}>
      <View style={styles.form}>
        <WhiteCard>
          <ImageSourceView
            source={texts.billpayDialogPersonalCheckExampleImage}
            aria-label={texts.billpayDialogPersonalCheckExampleImageAccessibility}
            style={styles.check}
          />
          <AccountField
            form={form}
            name="name"
            label={words.billpayDialogHintBankNickname}
            aria-label={texts.billpayDialogHintBankNicknameAccessibility}
            testID="accountNickName"
            inputTestID="paymentSourceNickname"
            autoCapitalize="words"
            formatters={[limitLength(purpose.longestNickname)]}
          />
          <AccountField
            form={form}
            name="routing"
            label={words.billpayDialogHintRoutingNumber}
            aria-label={texts.billpayDialogHintRoutingNumberAccessibility}
            testID="routingNumber"
            inputTestID="paymentSourceRoutingNumber"
            keyboard="number"
            formatters={[digits, limitLength(9)]}
          />
          <AccountField
            form={form}
            name="accountNumber"
            label={words.billpayDialogHintAccountNumber}
            aria-label={texts.billpayDialogHintAccountNumberAccessibility}
            testID="accountNumber"
            inputTestID="paymentSourceAccountNumber"
            // What differs is told below the next field.
            spokenError={form.errors.accountNumber === '' ? form.errors.confirmAccountNumber : undefined}
            keyboard="number"
            formatters={[digits, limitLength(17)]}
          />
          <AccountField
            form={form}
            name="confirmAccountNumber"
            label={words.billpayDialogHintAccountNumberConfirm}
            aria-label={texts.billpayDialogHintAccountNumberConfirmAccessibility}
            testID="confirmAccountNumber"
            inputTestID="paymentSourceConfirmAccountNumber"
            keyboard="number"
            formatters={[digits, limitLength(17)]}
          />
          <AppText token="bodyText2">{words.billpayDialogAddPaymentDisclaimer}</AppText>
        </WhiteCard>
        <PrimaryButton
          aria-label={account.edited ? undefined : texts.billpayDialogContinueCtaAccessibility}
          testID="addUpdateBankAccountDialogContinueButton"
          onPress={submit}
        >
          {words.billpayDialogContinueCta}
        </PrimaryButton>
        <SecondaryButton testID="addUpdateBankAccountDialogCancelButton" onPress={cancel}>
          {words.billpayDialogCancelCta}
        </SecondaryButton>
      </View>
    </Form>
  );
});

interface AccountFieldProps extends Omit<EditBoxProps, 'value' | 'errorText' | 'onChangeText'> {
  form: BankAccountFormController['form'];
  name: keyof BankAccountFormController['form']['values'];
}

const AccountField = observer(function AccountField({ form, name, ...field }: AccountFieldProps) {
  return (
    <MaskedTextField
      {...field}
      value={form.values[name]}
      errorText={form.errors[name]}
      onChangeText={text => form.change({ [name]: text })}
    />
  );
});

const digits = acceptOnly(/\d/);

const styles = StyleSheet.create({
  form: { gap: 16 },
  check: { height: 88, marginBottom: 4 },
});
