import { FormState } from '@/components/fields/FormState';
import { SharedDataRepository } from '@/core/account/SharedDataRepository';
import type { SharedData } from '@/core/models/SharedData';
import { sameValue } from '@/core/records/json';
import { controllerOf } from '@/core/scopes/useController';
import { ProfileRoutes } from '@/navigation/destinations/ProfileRoutes';
import { isForeignNumber, phoneMask } from '../data/phoneMask';
import {
  changePhoneNumbers,
  isMobileConfirmed,
  type PhoneNumbers,
  phoneNumbersOf,
  phoneTypes,
} from '../data/phoneNumbers';
import { editPhoneTexts as texts } from '../texts/editPhoneTexts';
import { closeUnchanged, sendContactChange } from './profileChanges';

export class EditPhoneNumbersController {
  readonly form: FormState<PhoneNumbers>;

  constructor(account: SharedData) {
    this.form = new FormState(phoneNumbersOf(account));
  }

  async submit(fromCardAlerts: boolean) {
    const { values } = this.form;
    const { MOBILE, HOME, WORK, OTHER } = values;
    const isFine = this.form.accept({
      MOBILE: MOBILE ? faultOf(MOBILE, values) : texts.requiredError,
      HOME: faultOf(HOME, values),
      WORK: faultOf(WORK, values),
      OTHER: faultOf(OTHER, values),
    });
    const isShown = (account: SharedData) => sameValue(phoneNumbersOf(account), values);
    // The unchanged number gets a code for as long as it is not confirmed: banners send people here for it.
    const isKept = (account: SharedData) => isMobileConfirmed(account) && isShown(account);
    if (!isFine || (await closeUnchanged(this.form, isKept))) return;
    if (!(await sendContactChange(this.form, 'Edit Phone', () => changePhoneNumbers(values), isShown))) return;

    const phones = phoneTypes.map(type => ({ type, number: values[type] }));
    controllerOf(SharedDataRepository).update({ phones });
    void ProfileRoutes.replaceWithPhoneConfirmation({ isSent: true, fromCardAlerts });
  }
}

function faultOf(number: string, all: PhoneNumbers): string | undefined {
  if (!number) return undefined;
  if (isForeignNumber(number)) return texts.invalidError;
  if (number.length < phoneMask.length) return texts.tooShortError;
  // Nobody has an area code with a zero in front, 555 or a number like 777-777-7777.
  if (/^(0|555|(\d)\2\2-\2\2\2-\2{4}$)/.test(number)) return texts.invalidError;
  const isRepeated = Object.values(all).filter(other => other === number).length > 1;
  return isRepeated ? texts.repeatedError : undefined;
}
