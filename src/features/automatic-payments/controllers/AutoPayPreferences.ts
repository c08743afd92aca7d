import { FormState } from '@/components/fields/FormState';
import type { AmountInCents } from '@/core/records/conversions';
import { controllerOf } from '@/core/scopes/useController';
import { formatCurrency } from '@/core/util/formatting/money';
import { typedAmount } from '@/core/util/input/inputFormatters';
import { type AutoPaymentType, AutoPayRepository } from '@/features/payments/data/autoPay';
import type { AutoPayChoice } from '../data/AutoPayChoice';

interface PreferencesForm {
  type: AutoPaymentType;
  otherAmount: string;
  bankAccountId?: string;
}

/** How much to pay each month, while it is being chosen. */
export class AutoPayPreferences {
  readonly form: FormState<PreferencesForm>;

  constructor({ type, otherAmount, bankAccountId }: AutoPayChoice) {
    this.form = new FormState<PreferencesForm>({
      type,
      otherAmount: type === 'otherAmount' ? formatCurrency(otherAmount) : '',
      bankAccountId,
    });
  }

  /** What was chosen; undefined while something is wrong with it, which the form then tells. */
  accept(
    highest: AmountInCents,
    texts: { tooLow: string; tooHigh: string },
    accountError?: string,
  ): AutoPayChoice | undefined {
    const { type, bankAccountId } = this.form.values;
    const otherAmount = type === 'otherAmount' ? (typedAmount(this.form.values.otherAmount) ?? 0) : 0;
    const isTooHigh = otherAmount > highest && otherAmount !== setUpAmount();
    const error = isTooHigh ? texts.tooHigh : otherAmount < 100 ? texts.tooLow : undefined;
    const isFine = this.form.accept({
      otherAmount: type === 'otherAmount' ? error : undefined,
      bankAccountId: accountError,
    });
    return isFine ? { type, otherAmount, bankAccountId } : undefined;
  }
}

/** Less may be owed by now, and who changes only the account need not change the amount. */
function setUpAmount(): AmountInCents | null | undefined {
  const { value } = controllerOf(AutoPayRepository);
  return value?.paymentType === 'otherAmount' ? value.paymentAmount : undefined;
}
