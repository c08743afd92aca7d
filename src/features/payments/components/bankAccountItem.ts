import type { DropdownItem } from '@/components/selectors/SelectorProps';
import { pageTexts, text } from '@/content/pageTexts';
import { fillText } from '@/content/placeholders/fillValues';
import { spokenDigits } from '@/core/util/formatting/speech';
import type { BankAccountModel } from '../data/bankAccounts';

const texts = pageTexts('billpayPaymentInfoPage', {
  addCheckingAccountSource: text('add-checking-account-source', '{{accountName}} ••••{{accountNumber}}'),
});

/** A bank account as selectors take it. Not every one has a nickname. */
export const bankAccountItem = ({ id, name, endingIn }: BankAccountModel): DropdownItem => ({
  value: id,
  label: fillText(texts.addCheckingAccountSource, { accountName: name, accountNumber: endingIn }).trim(),
  spokenLabel: [name, `Card number ending with ${spokenDigits(endingIn)}`].filter(Boolean).join(', '),
});
