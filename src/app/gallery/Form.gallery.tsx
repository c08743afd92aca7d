import { makeAutoObservable, runInAction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { DateField } from '@/components/fields/DateField';
import { EditBox } from '@/components/fields/EditBox';
import { Form } from '@/components/fields/Form';
import { FormField } from '@/components/fields/FormField';
import { FormState } from '@/components/fields/FormState';
import { SettingsBackgroundPage } from '@/components/frames/SettingsBackgroundPage';
import { ExpandableSelector } from '@/components/selectors/selectorFamily';
import { showToolTip } from '@/components/tool-tips/showToolTip';
import { ignoreAnswer } from '@/core/network/answers';
import { api } from '@/core/network/api';
import type { CalendarDate } from '@/core/util/dates/CalendarDate';
import { applyMask, maskedInputFormatter, unmaskedText } from '@/core/util/input/maskedInputFormatter';
import { PrimaryButton } from '@/design-system/buttons/DesignButton';
import { AppText } from '@/design-system/text/AppText';
import { useLeaveQuestion } from '@/navigation/useLeaveQuestion';

interface Address {
  street: string;
  state: string;
  movingDay?: CalendarDate;
  /** Ten digits, as the bank has them; the field shows them in its mask. */
  mobileNumber: string;
}

const sendAddress = (address: Address) => api.post('/gallery/address', address, ignoreAnswer);

class AddressFormController {
  readonly form = new FormState<Address>({ street: '', state: 'Ohio', mobileNumber: '5551234567' });
  isSaved = false;

  constructor() {
    makeAutoObservable(this, { form: false }, { autoBind: true });
  }

  async save() {
    this.isSaved = false;
    const { street, state, mobileNumber } = this.form.values;
    const isFine = this.form.accept({
      street: street.trim() ? undefined : 'Please enter your street.',
      state: state === 'Hawaii' ? 'We do not serve this state yet.' : undefined,
      mobileNumber: mobileNumber.length === 10 ? undefined : 'Please enter ten digits.',
    });
    if (!isFine) return;
    const isSent = await this.form.send(() => sendAddress(this.form.values), 'Your address');
    if (isSent) runInAction(() => (this.isSaved = true));
  }
}

const states = ['Florida', 'Hawaii', 'Ohio'].map(name => ({ value: name, label: name }));
const phoneMask = '###-###-####';
const phoneFormatters = [maskedInputFormatter(phoneMask)];

/**
 * The pattern of every form: one tap sends once, what is wrong is shown first, a failure keeps what was typed, and leaving
 * asks first.
 */
export default observer(function FormGallery() {
  const [address] = useState(() => new AddressFormController());
  const { form, isSaved, save } = address;
  const { values, errors, change } = form;
  const leave = useLeaveQuestion(form);
  return (
    <Form refusals={form.refusals} onSubmit={save}>
      <SettingsBackgroundPage title="Edit your address" onBack={leave}>
        <FormField form={form} name="street" label="Street" />
        <ExpandableSelector
          label="State"
          items={states}
          value={values.state}
          errorText={errors.state}
          onChange={state => change({ state })}
        />
        <DateField label="Moving day" value={values.movingDay} onChange={movingDay => change({ movingDay })} />
        <EditBox
          label="Mobile Number"
          keyboard="number"
          formatters={phoneFormatters}
          value={applyMask(phoneMask, values.mobileNumber)}
          errorText={errors.mobileNumber}
          toolTip={{ onPress: () => showToolTip({ message: 'We send your one-time codes to this number.' }) }}
          onChangeText={mobileNumber => change({ mobileNumber: unmaskedText(mobileNumber) })}
        />
        <PrimaryButton onPress={save}>Save</PrimaryButton>
        {isSaved ? <AppText role="status">Your address is saved.</AppText> : null}
      </SettingsBackgroundPage>
    </Form>
  );
});
