import { observer } from 'mobx-react-lite';
import { alphanumericMaskFormatter } from '@/core/util/input/inputFormatters';
import type { EditBoxProps } from '../fields/EditBox';
import { MaskedTextField } from '../fields/editBoxFamily';
import type { FormState } from '../fields/FormState';
import type { CardOwner } from './CardOwner';
import { cardOwnerTexts } from './cardOwnerTexts';

const formatters = [alphanumericMaskFormatter];

interface ZipCodeFieldProps extends Pick<EditBoxProps, 'requiredText'> {
  form: FormState<CardOwner>;
  label: string;
  inputTestID: string;
}

/** Of the card's owner, in the United States or Canada. */
export const ZipCodeField = observer(function ZipCodeField({ form, ...field }: ZipCodeFieldProps) {
  return (
    <MaskedTextField
      {...field}
      aria-label={cardOwnerTexts.zipCodeText}
      formatters={formatters}
      value={form.values.zipCode}
      errorText={form.errors.zipCode}
      onChangeText={zipCode => form.change({ zipCode })}
      onSubmit={() => form.checkField('zipCode')}
    />
  );
});
