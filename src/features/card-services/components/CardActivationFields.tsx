import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { CardNumberField } from '@/components/card-owner/CardNumberField';
import type { IdentificationType } from '@/components/card-owner/CardOwner';
import { cardOwnerTexts } from '@/components/card-owner/cardOwnerTexts';
import {
  IdentificationFields,
  type IdentificationKind,
  shorterThanPasswords,
} from '@/components/card-owner/IdentificationFields';
import { useCardScanner } from '@/components/card-owner/useCardScanner';
import { ZipCodeField } from '@/components/card-owner/ZipCodeField';
import { CounterEditBox } from '@/components/fields/editBoxFamily';
import type { FormState } from '@/components/fields/FormState';
import { usePageSpace } from '@/components/frames/usePageSpace';
import { showToolTip } from '@/components/tool-tips/showToolTip';
import { fillText } from '@/content/placeholders/fillValues';
import { applyMask, maskedInputFormatter, unmaskedText } from '@/core/util/input/maskedInputFormatter';
import type { NewCard } from '../data/activateCard';
import { activationTexts, type publicActivationTexts, type settingsFieldTexts } from '../texts/activationTexts';

interface CardActivationFieldsProps {
  form: FormState<NewCard>;
  texts: typeof publicActivationTexts;
  /** Those that only one of the two forms has. */
  ownTexts?: Partial<typeof settingsFieldTexts>;
  testIDs: Record<
    'number' | 'numberToolTip' | 'scan' | 'date' | 'dateToolTip' | 'zipCode' | 'idToolTip' | 'id',
    string
  >;
}

/** What stands on the new card, and what only its owner knows. The camera reads the former. */
export const CardActivationFields = observer(function CardActivationFields(props: CardActivationFieldsProps) {
  const { form, texts, ownTexts = {}, testIDs } = props;
  const scan = useCardScanner(
    ({ cardNumber, expirationDate }) =>
      form.change(expirationDate.length === 4 ? { cardNumber, expirationDate } : { cardNumber }),
    { requiresExpireDate: true },
  );
  return (
    <View style={{ gap: usePageSpace().gap }}>
      <CardNumberField
        form={form}
        label={texts.cardNumber}
        requiredText={ownTexts.cardNumber ?? ''}
        testID="caCardNumberKey"
        inputTestID={testIDs.number}
        scanTestID={testIDs.scan}
        toolTip={{
          'aria-label': activationTexts.cardNumber,
          testID: testIDs.numberToolTip,
          onPress: () => showToolTip({ message: texts.cardNumberToolTip }),
        }}
        onScan={scan}
      />
      <ExpirationDateField {...props} />
      <ZipCodeField
        form={form}
        label={texts.zipCode}
        requiredText={ownTexts.zipCode ?? ''}
        inputTestID={testIDs.zipCode}
      />
      <IdentificationFields
        form={form}
        aria-label={ownTexts.identificationType}
        kinds={identificationKinds(ownTexts)}
        toolTip={{ message: texts.identificationToolTip }}
        testIDs={{ type: 'caDropdown', toolTip: testIDs.idToolTip, number: testIDs.id }}
      />
    </View>
  );
});

const dateMask = '##/##';
const dateFormatters = [maskedInputFormatter(dateMask)];

const ExpirationDateField = observer(function ExpirationDateField(props: CardActivationFieldsProps) {
  const { form, texts, ownTexts, testIDs } = props;
  return (
    <CounterEditBox
      label={texts.expirationDate}
      aria-label={activationTexts.expirationDate}
      testID="caCardExDateKey"
      requiredText={ownTexts?.expirationDate ?? ''}
      inputTestID={testIDs.date}
      keyboard="number"
      secret="untilShown"
      maxLength={shorterThanPasswords}
      formatters={dateFormatters}
      value={applyMask(dateMask, form.values.expirationDate)}
      errorText={form.errors.expirationDate}
      onChangeText={text => form.change({ expirationDate: unmaskedText(text) })}
      toolTip={{
        'aria-label': activationTexts.expirationDateToolTip,
        testID: testIDs.dateToolTip,
        onPress: () => showToolTip({ message: texts.expirationDateToolTip }),
      }}
    />
  );
});

const identificationKinds = (ownTexts: Partial<typeof settingsFieldTexts>): IdentificationKind[] => {
  const kindOf = (value: IdentificationType, label: string, numberLabel: string): IdentificationKind => ({
    value,
    label,
    spokenLabel: ownTexts.chooseType && fillText(ownTexts.chooseType, { idType: label }),
    numberLabel,
    requiredText: ownTexts[value],
  });
  return [
    kindOf('ssn', 'Social Security Number', cardOwnerTexts.fmaSsnText),
    kindOf('sin', 'Social Insurance Number', cardOwnerTexts.fmaSinText),
    kindOf('altId', 'Alternate Identification', cardOwnerTexts.fmaAltIdText),
  ];
};
