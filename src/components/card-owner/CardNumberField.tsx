import { observer } from 'mobx-react-lite';
import { brandIconTexts } from '@/content/tables/brandIconTexts';
import { cardNumberInputFormatter, formatCardNumber } from '@/core/util/input/cardNumber';
import { unmaskedText } from '@/core/util/input/maskedInputFormatter';
import type { EditBoxProps } from '../fields/EditBox';
import { CounterEditBox } from '../fields/editBoxFamily';
import type { FormState } from '../fields/FormState';
import type { CardOwner } from './CardOwner';
import { cardOwnerTexts } from './cardOwnerTexts';

const formatters = [cardNumberInputFormatter];

interface CardNumberFieldProps extends Omit<EditBoxProps, 'value' | 'errorText' | 'onChangeText' | 'action'> {
  form: FormState<Pick<CardOwner, 'cardNumber'>>;
  /** Opens the camera; from `useCardScanner`. */
  onScan?(): void;
  scanTestID?: string;
}

export const CardNumberField = observer(function CardNumberField(props: CardNumberFieldProps) {
  const { form, onScan, scanTestID, ...field } = props;
  const camera: EditBoxProps['action'] = onScan
    ? { icon: 'camera', 'aria-label': brandIconTexts.iconCamera, testID: scanTestID, onPress: onScan }
    : undefined;
  return (
    <CounterEditBox
      aria-label={cardOwnerTexts.fmaPageCreditcardText}
      {...field}
      keyboard="number"
      formatters={formatters}
      value={formatCardNumber(form.values.cardNumber)}
      errorText={form.errors.cardNumber}
      onChangeText={text => form.change({ cardNumber: unmaskedText(text) })}
      onSubmit={() => form.checkField('cardNumber')}
      action={camera}
    />
  );
});
