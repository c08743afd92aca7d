import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import type { ApiFailure } from '@/core/network/ApiFailure';
import { sameValue } from '@/core/records/json';
import type { Either } from '@/core/result/Either';
import { showErrorDialogWithHaptics } from '../dialogs/showAppErrorDialog';
import { asSending } from '../loader/Sendings';
import { withLoader } from '../loader/withLoader';

/**
 * What is wrong with each field; undefined means nothing. Any text is a fault, also "": the bank's editors can empty each
 * of them, and that must let nothing through.
 */
type Errors<Values> = { readonly [Name in keyof Values]?: string };

interface Rules<Values> {
  /** Says what is wrong with each field, undefined for nothing. */
  findErrors?(values: Values): Errors<Values>;
}

/**
 * What has been typed into a form, what is wrong with it, and its way to the bank. The controller of the page says what
 * is right and where it goes; `src/app/gallery/Form.gallery.tsx` shows all of it.
 */
export class FormState<Values extends object> {
  values: Values;
  /** By field; it goes when the field is changed. */
  errors: Errors<Values> = {};
  /** For the `Form` around the fields, which leads to the first wrong one. */
  refusals = 0;
  isSending = false;
  private kept: Values;

  /** With `rules` each field is also checked by itself, when somebody is done with it. */
  constructor(
    values: Values,
    private readonly rules: Rules<Values> = {},
  ) {
    this.values = values;
    this.kept = values;
    makeAutoObservable<this, 'kept' | 'rules'>(
      this,
      { values: observableRef, kept: observableRef, rules: false },
      { autoBind: true },
    );
  }

  /** Something would get lost if the page was left now. */
  get hasChanges(): boolean {
    return !sameValue(this.values, this.kept);
  }

  change(part: Partial<Values>) {
    this.values = { ...this.values, ...part };
    const untouched = Object.entries(this.errors).filter(([name]) => !Object.hasOwn(part, name));
    this.errors = Object.fromEntries(untouched) as Errors<Values>;
  }

  /** Says what is wrong with a field while the form is being filled in. */
  warn(errors: Errors<Values>) {
    this.errors = { ...this.errors, ...faultsAmong(errors) };
  }

  /** For the keyboard's "done". What is still empty is missed only when the form is sent. */
  checkField(name: keyof Values) {
    if (this.values[name]) this.warn({ [name]: this.rules.findErrors?.(this.values)[name] } as Errors<Values>);
  }

  /** Fills in what the bank has, or empties the form: nothing of it is a change. */
  begin(values: Values) {
    this.values = values;
    this.kept = values;
    this.errors = {};
  }

  /** Takes what is wrong with each field, undefined for nothing; true when the form can go. */
  accept(errors: Errors<Values>): boolean {
    this.errors = faultsAmong(errors);
    const isFine = Object.keys(this.errors).length === 0;
    if (!isFine) this.refusals += 1;
    return isFine;
  }

  /**
   * Sends below the loader, once for however many taps. Gives the bank's answer; undefined after a failure, which is
   * told and keeps everything that was typed.
   */
  send<T>(request: () => Promise<Either<ApiFailure, T>>, failureTitle?: string): Promise<T | undefined> {
    return this.submit(() => withLoader(request), failureTitle);
  }

  /** Sends what has a loader of its own, once for however many taps; undefined means that the cardholder has given up. */
  async submit<T>(
    work: () => Promise<Either<ApiFailure, T> | undefined>,
    failureTitle?: string,
  ): Promise<T | undefined> {
    if (this.isSending) return undefined;
    this.isSending = true;
    const { values } = this;
    const answer = await asSending(work).finally(() => runInAction(() => (this.isSending = false)));
    if (!answer) return undefined;
    if (!answer.isRight()) {
      showErrorDialogWithHaptics(answer.value.message, failureTitle);
      return undefined;
    }
    runInAction(() => (this.kept = values));
    return answer.value;
  }
}

const faultsAmong = <Values extends object>(errors: Errors<Values>) =>
  Object.fromEntries(Object.entries(errors).filter(([, error]) => error !== undefined)) as Errors<Values>;
