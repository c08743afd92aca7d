import { AlertBannerManager } from '@/components/alerts/AlertBannerManager';
import { FormState } from '@/components/fields/FormState';
import type { SharedData } from '@/core/models/SharedData';
import { controllerOf } from '@/core/scopes/useController';
import { ProfileRoutes } from '@/navigation/destinations/ProfileRoutes';
import { changeName, type PersonName } from '../data/changeName';
import { nameSavedTexts, editNameTexts as texts } from '../texts/editNameTexts';
import { sendProfileChange, showProfileChange } from './profileChanges';

export class EditNameController {
  readonly form: FormState<PersonName & { reason: string }>;

  constructor({ firstName, middleInitial, lastName, suffix }: SharedData) {
    this.form = new FormState({ firstName, middleInitial, lastName, suffix, reason: '' });
  }

  async submit() {
    const { reason, suffix, ...typed } = this.form.values;
    const name = {
      firstName: typed.firstName.trim(),
      middleInitial: typed.middleInitial.trim(),
      lastName: typed.lastName.trim(),
      suffix,
    };
    const isFine = this.form.accept({
      firstName: name.firstName ? '' : texts.firstNameError,
      lastName: name.lastName ? '' : texts.lastNameError,
      reason: reason ? '' : texts.reasonError,
    });
    if (!isFine || !(await sendProfileChange(this.form, 'Edit Name', () => changeName(name, reason)))) return;

    showProfileChange('Edit Name', name);
    const { addAlert } = controllerOf(AlertBannerManager);
    await ProfileRoutes.replaceWithEditNameSuccess(name);
    addAlert({ alertTitle: nameSavedTexts.success, content: nameSavedTexts.saved });
  }
}
