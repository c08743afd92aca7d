import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { FormError } from '@/components/fields/FormError';
import { ItemDropdownSelector } from '@/components/selectors/selectorFamily';
import { useController } from '@/core/scopes/useController';
import { InlineLinkWithIcon } from '@/design-system/buttons/InlineLinkWithIcon';
import { AppText } from '@/design-system/text/AppText';
import type { AccountForm } from '../controllers/chosenAccount';
import { BankAccountRepository, mostBankAccounts } from '../data/bankAccounts';
import { sourceAndDateTexts as texts } from '../texts/sourceAndDateTexts';
import { bankAccountItem } from './bankAccountItem';

interface BankAccountFieldProps {
  form: AccountForm;
  label: string;
  /** What a screen reader says before the choice, instead of the label. */
  'aria-label'?: string;
  addLabel: string;
  spokenAddLabel: string;
  addTestID: string;
  onChoose?(): void;
  onAddAccount(): void;
}

/** From which bank account is paid, and the way to another one while there may be more. */
export const BankAccountField = observer(function BankAccountField(props: BankAccountFieldProps) {
  const { form, label, addLabel, spokenAddLabel, addTestID, onChoose, onAddAccount } = props;
  const accounts = useController(BankAccountRepository).value ?? [];
  return (
    <>
      {accounts.length > 0 ? (
        <ItemDropdownSelector
          label={label}
          aria-label={props['aria-label']}
          hint={texts.selectPaymentSourceText}
          items={accounts.map(bankAccountItem)}
          value={form.values.bankAccountId}
          errorText={form.errors.bankAccountId}
          onChange={bankAccountId => {
            form.change({ bankAccountId });
            onChoose?.();
          }}
        />
      ) : (
        <FormError>{form.errors.bankAccountId}</FormError>
      )}
      {accounts.length < mostBankAccounts ? (
        <View style={styles.start}>
          <InlineLinkWithIcon testID={addTestID} aria-label={spokenAddLabel} onPress={onAddAccount}>
            {addLabel}
          </InlineLinkWithIcon>
        </View>
      ) : (
        <AppText token="bodyText2">{texts.addNewPaymentSourceMaxAccountReachedText}</AppText>
      )}
    </>
  );
});

const styles = StyleSheet.create({ start: { flexDirection: 'row' } });
