import { makeAutoObservable } from 'mobx';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { showErrorDialogWithHaptics } from '@/components/dialogs/showAppErrorDialog';
import { showPageExitDialog } from '@/components/dialogs/showPageExitDialog';
import { EditBox } from '@/components/fields/EditBox';
import { Form } from '@/components/fields/Form';
import { SettingsBackgroundPage } from '@/components/frames/SettingsBackgroundPage';
import { withLoader } from '@/components/loader/withLoader';
import { ExpandableSelector } from '@/components/selectors/selectorFamily';
import { showToolTip } from '@/components/tool-tips/showToolTip';
import { ignoreAnswer } from '@/core/network/answers';
import { api } from '@/core/network/api';
import { maskedInputFormatter } from '@/core/util/input/maskedInputFormatter';
import { PrimaryButton } from '@/design-system/buttons/DesignButton';
import { AppText } from '@/design-system/text/AppText';
import { router } from '@/navigation/Router';
import { useSystemBack } from '@/navigation/useSystemBack';

const storedAddress = { street: '', state: 'Ohio', homeNumber: '', mobileNumber: '555-123-4567' };

type Address = typeof storedAddress;

const sendAddress = (address: Address) => api.post('/gallery/address', address, ignoreAnswer);

class AddressFormController {
  address = storedAddress;
  errors: Partial<Address> = {};
  refusals = 0;
  status: 'untouched' | 'editing' | 'sending' | 'saved' = 'untouched';

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  change(part: Partial<Address>) {
    this.status = 'editing';
    this.address = { ...this.address, ...part };
    for (const name of Object.keys(part)) delete this.errors[name as keyof Address];
  }

  async save() {
    if (this.status === 'sending' || !this.checkFields()) return;
    this.status = 'sending';
    const result = await withLoader(() => sendAddress(this.address));
    result.fold(this.showFailure, this.showSaved);
  }

  async leave() {
    if (this.status !== 'editing' || (await showPageExitDialog('leaveSignUp')) === 'leave') router.pop();
  }

  private checkFields(): boolean {
    const { street, state } = this.address;
    if (street === '') this.errors.street = 'Please enter your street.';
    if (state === 'Hawaii') this.errors.state = 'We do not serve this state yet.';
    if (Object.keys(this.errors).length === 0) return true;
    this.refusals += 1;
    return false;
  }

  private showFailure({ message }: { message: string }) {
    this.status = 'editing';
    showErrorDialogWithHaptics(message, 'Your address');
  }

  private showSaved() {
    this.status = 'saved';
  }
}

const states = ['Florida', 'Hawaii', 'Ohio'].map(name => ({ value: name, label: name }));
const phoneFormatters = [maskedInputFormatter('###-###-####')];

/**
 * The pattern of every form: one tap sends once, what is wrong is shown first, a failure keeps what was typed, and leaving
 * asks first.
 */
export default observer(function FormGallery() {
  const [form] = useState(() => new AddressFormController());
  const { address, errors, change } = form;
  useSystemBack(form.leave);
  return (
    <Form refusals={form.refusals}>
      <SettingsBackgroundPage title="Edit your address" onBack={form.leave}>
        <EditBox
          label="Street"
          value={address.street}
          errorText={errors.street}
          onChangeText={street => change({ street })}
        />
        <ExpandableSelector
          label="State"
          items={states}
          value={address.state}
          errorText={errors.state}
          onChange={state => change({ state })}
        />
        <EditBox
          label="Home Number"
          keyboard="number"
          formatters={phoneFormatters}
          value={address.homeNumber}
          onChangeText={homeNumber => change({ homeNumber })}
        />
        <EditBox
          label="Mobile Number"
          keyboard="number"
          formatters={phoneFormatters}
          value={address.mobileNumber}
          toolTip={{ onPress: () => showToolTip({ message: 'We send your one-time codes to this number.' }) }}
          onChangeText={mobileNumber => change({ mobileNumber })}
        />
        <PrimaryButton onPress={form.save}>Save</PrimaryButton>
        {form.status === 'saved' ? <AppText role="status">Your address is saved.</AppText> : null}
      </SettingsBackgroundPage>
    </Form>
  );
});
