import { makeAutoObservable } from 'mobx';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { showErrorDialogWithHaptics } from '@/components/dialogs/showAppErrorDialog';
import { showPageExitDialog } from '@/components/dialogs/showPageExitDialog';
import { EditBox } from '@/components/fields/EditBox';
import { SettingsBackgroundPage } from '@/components/frames/SettingsBackgroundPage';
import { withLoader } from '@/components/loader/withLoader';
import { ignoreAnswer } from '@/core/network/answers';
import { api } from '@/core/network/api';
import { PrimaryButton } from '@/design-system/buttons/DesignButton';
import { AppText } from '@/design-system/text/AppText';
import { router } from '@/navigation/Router';
import { useSystemBack } from '@/navigation/useSystemBack';

const sendAddress = (address: { street: string; city: string }) => api.post('/gallery/address', address, ignoreAnswer);

class SampleFormController {
  street = '';
  city = '';
  status: 'editing' | 'sending' | 'saved' = 'editing';

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  get isTouched() {
    return this.status !== 'saved' && this.street + this.city !== '';
  }

  setStreet(street: string) {
    this.street = street;
  }

  setCity(city: string) {
    this.city = city;
  }

  async save() {
    if (this.status === 'sending') return;
    this.status = 'sending';
    const result = await withLoader(() => sendAddress({ street: this.street, city: this.city }));
    result.fold(this.showFailure, this.showSaved);
  }

  async leave() {
    if (!this.isTouched || (await showPageExitDialog('leaveSignUp')) === 'leave') router.pop();
  }

  private showFailure({ message }: { message: string }) {
    this.status = 'editing';
    showErrorDialogWithHaptics(message, 'Your address');
  }

  private showSaved() {
    this.status = 'saved';
  }
}

/** The pattern of every form: one tap sends once, a failure keeps what was typed, and leaving asks first. */
export default observer(function SentFormGallery() {
  const [form] = useState(() => new SampleFormController());
  useSystemBack(form.leave);
  return (
    <SettingsBackgroundPage title="Edit your address" onBack={form.leave}>
      <EditBox label="Street" value={form.street} onChangeText={form.setStreet} />
      <EditBox label="City" value={form.city} onChangeText={form.setCity} />
      <PrimaryButton onPress={form.save}>Save</PrimaryButton>
      {form.status === 'saved' ? <AppText role="status">Your address is saved.</AppText> : null}
    </SettingsBackgroundPage>
  );
});
