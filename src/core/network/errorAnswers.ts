import { isJsonObject } from '../records/json';
import { type Field, nested, optionalText, type RecordOf, record, text, texts } from '../records/record';

/** The code and message of any "meta" object. */
const ErrorMetaModel = record('ErrorMetaModel', { code: text(), message: text() });

/** What the bank answers instead of a value. */
export const ErrorResponseModel = record('ErrorResponseModel', { meta: nested(ErrorMetaModel) });
export type ErrorResponseModel = RecordOf<typeof ErrorResponseModel>;

/** Where a step-up message goes. */
export const StepUpModel = record('StepUpModel', { mobilePhoneLastFour: text() });
export type StepUpModel = RecordOf<typeof StepUpModel>;

// A text comes as it is, as { html }, or as the only member of an object.
const messageText: Field<string | null> = {
  ...optionalText(),
  read: value => optionalText().read(isJsonObject(value) ? (value.html ?? Object.values(value)[0]) : value),
};

/** What to tell the cardholder for one of the bank's error codes. */
export const ApiErrorModel = record('ApiErrorModel', {
  errorCode: optionalText(),
  errorMessage: messageText,
  accessibilityText: optionalText(),
  tagId: optionalText(),
  features: texts(),
});
export type ApiErrorModel = RecordOf<typeof ApiErrorModel>;
