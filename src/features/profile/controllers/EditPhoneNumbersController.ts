import { FormState } from '@/components/fields/FormState';
import { withLoader } from '@/components/loader/withLoader';
import { alertTexts } from '@/content/tables/alertTexts';
import { SharedDataRepository } from '@/core/account/SharedDataRepository';
import type { SharedData } from '@/core/models/SharedData';
import { sameValue } from '@/core/records/json';
import { controllerOf } from '@/core/scopes/useController';
import { spokenDigits } from '@/core/util/formatting/speech';
import { ProfileRoutes } from '@/navigation/destinations/ProfileRoutes';
import { announce } from '@/platform/announce';
import { isForeignNumber, phoneMask } from '../data/phoneMask';
import {
  changePhoneNumbers,
  isMobileConfirmed,
  type PhoneNumbers,
  phoneNumbersOf,
  phoneTypes,
} from '../data/phoneNumbers';
import { phoneLabels, editPhoneTexts as texts } from '../texts/editPhoneTexts';
import { closeUnchanged, sendContactChange } from './profileChanges';

/**
 * The bank gets all numbers at once. One that was changed elsewhere meanwhile must not go back to it as it was: one-time
 * codes would follow it to a phone that may be somebody else's by now.
 */
export class EditPhoneNumbersController {
  readonly form: FormState<PhoneNumbers>;
  /** What the bank had when it was last compared with the fields. */
  private stored: PhoneNumbers;
  private readonly touched = new Set<keyof PhoneNumbers>();
  /** The bank has answered since the page was opened. */
  private hasLooked = false;
  /** The next page is on its way. */
  private isDone = false;

  constructor(account: SharedData) {
    this.stored = phoneNumbersOf(account);
    this.form = new FormState(this.stored);
  }

  /** Asks the bank for its numbers. */
  readonly look = async () => {
    const answer = await controllerOf(SharedDataRepository).refresh();
    if (answer.isRight()) {
      this.hasLooked = true;
      this.follow();
    }
    return answer;
  };

  /** Gives the first field that shows another number by now: it has to be seen before it is sent. */
  async submit(fromCardAlerts: boolean): Promise<keyof PhoneNumbers | undefined> {
    const { values } = this.form;
    const { MOBILE, HOME, WORK, OTHER } = values;
    const isFine = this.form.accept({
      MOBILE: MOBILE ? faultOf(MOBILE, values) : texts.requiredError,
      HOME: faultOf(HOME, values),
      WORK: faultOf(WORK, values),
      OTHER: faultOf(OTHER, values),
    });
    // What is wrong may be a number that the bank no longer has.
    if (!isFine && !this.hasLooked) void this.look();
    if (this.isDone || !isFine || !(await this.ensureLook())) return;
    const isShown = (account: SharedData) => sameValue(phoneNumbersOf(account), values);
    // The unchanged number gets a code for as long as it is not confirmed: banners send people here for it.
    const isKept = (account: SharedData) => isMobileConfirmed(account) && isShown(account);
    if (await closeUnchanged(this.form, isKept)) return;
    this.follow();
    const changed = phoneTypes.filter(type => this.form.values[type] !== values[type]);
    // Nobody hears a field change by itself.
    for (const type of changed) {
      announce(`${phoneLabels[type]} ${spokenNumber(this.form.values[type]) || texts.removed}`);
    }
    if (changed.length > 0) return changed[0];
    if (!(await sendContactChange(this.form, 'Edit Phone', () => changePhoneNumbers(values), isShown))) return;

    this.isDone = true;
    const phones = phoneTypes.map(type => ({ type, number: values[type] }));
    controllerOf(SharedDataRepository).update({ phones });
    void ProfileRoutes.replaceWithPhoneConfirmation({ isSent: true, fromCardAlerts });
  }

  /** False after a failure, which is told. */
  private async ensureLook(): Promise<boolean> {
    if (this.hasLooked) return true;
    await this.form.submit(async () => {
      const answer = await withLoader(this.look);
      // To the form an answer would mean that the bank has what was typed.
      return answer.isRight() ? undefined : answer;
    }, alertTexts.loginPageAlertDialogTitle);
    return this.hasLooked;
  }

  /** Fields that nobody has touched show what the bank has by now. */
  private follow() {
    const account = controllerOf(SharedDataRepository).value;
    if (!account) return;
    const { values, change } = this.form;
    for (const type of phoneTypes) if (values[type] !== this.stored[type]) this.touched.add(type);
    this.stored = phoneNumbersOf(account);
    const news = phoneTypes.filter(type => !this.touched.has(type) && values[type] !== this.stored[type]);
    if (news.length > 0) change(Object.fromEntries(news.map(type => [type, this.stored[type]])));
  }
}

/** "2 0 7, 5 5 5, 0 1 4 2" */
const spokenNumber = (number: string) => number.split('-').map(spokenDigits).join(', ');

function faultOf(number: string, all: PhoneNumbers): string | undefined {
  if (!number) return undefined;
  if (isForeignNumber(number)) return texts.invalidError;
  if (number.length < phoneMask.length) return texts.tooShortError;
  // Nobody has an area code with a zero in front, 555 or a number like 777-777-7777.
  if (/^(0|555|(\d)\2\2-\2\2\2-\2{4}$)/.test(number)) return texts.invalidError;
  const isRepeated = Object.values(all).filter(other => other === number).length > 1;
  return isRepeated ? texts.repeatedError : undefined;
}
