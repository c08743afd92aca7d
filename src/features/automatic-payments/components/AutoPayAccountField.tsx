import { observer } from 'mobx-react-lite';
import { BankAccountField } from '@/features/payments/components/BankAccountField';
import type { AccountForm } from '@/features/payments/controllers/chosenAccount';
import { autoPaySourceTexts as texts } from '../texts/autoPaySourceTexts';

interface AutoPayAccountFieldProps {
  form: AccountForm;
  onAddAccount(): void;
}

/** From which bank account is paid each month. */
export const AutoPayAccountField = observer(function AutoPayAccountField(props: AutoPayAccountFieldProps) {
  return (
    <BankAccountField
      {...props}
      label={texts.account}
      aria-label={texts.openAccounts}
      addLabel={texts.addAccount}
      spokenAddLabel={texts.addAccountAccessibility}
      addTestID="newPaymentDialog"
    />
  );
});
