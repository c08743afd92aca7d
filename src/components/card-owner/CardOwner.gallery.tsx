import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { PrimaryButton } from '@/design-system/buttons/DesignButton';
import { Form } from '../fields/Form';
import { FormState } from '../fields/FormState';
import { SettingsBackgroundPage } from '../frames/SettingsBackgroundPage';
import { CardNumberField } from './CardNumberField';
import { type CardOwner, noCardOwner } from './CardOwner';
import { IdentificationFields, type IdentificationKind } from './IdentificationFields';
import { useCardScanner } from './useCardScanner';
import { ZipCodeField } from './ZipCodeField';

const kinds: readonly IdentificationKind[] = [
  { value: 'ssn', label: 'Social Security Number (SSN)', numberLabel: 'Last 4 Digits of SSN' },
  { value: 'altId', label: 'Alternate Identification (AIN)', numberLabel: 'Alternate Identification', maxLength: 19 },
];

const errors = { cardNumber: 'It is missing.', zipCode: 'It is missing.', identificationNumber: 'It is missing.' };

/** How people prove that a card is theirs. */
export default observer(function CardOwnerGallery() {
  const [form] = useState(() => new FormState<CardOwner>(noCardOwner));
  const scan = useCardScanner(({ cardNumber }) => form.change({ cardNumber }));
  return (
    <Form refusals={form.refusals}>
      <SettingsBackgroundPage title="Whose card is it?" onBack={() => undefined}>
        <CardNumberField form={form} label="Credit Card Number" onScan={scan} />
        <ZipCodeField form={form} label="ZIP Code or Postal Code" inputTestID="zipCode" />
        <IdentificationFields
          form={form}
          kinds={kinds}
          toolTip={{ title: 'Why do I need this?', message: 'To protect your privacy.' }}
          testIDs={{ type: 'type', number: 'number' }}
        />
        <PrimaryButton onPress={() => form.accept(errors)}>Refuse it</PrimaryButton>
      </SettingsBackgroundPage>
    </Form>
  );
});
