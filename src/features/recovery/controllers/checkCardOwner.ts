import { type CardOwner, identificationCodes } from '@/components/card-owner/CardOwner';
import { commonTexts } from '@/content/tables/commonTexts';
import { FieldValidator, type ValidationTextFieldEnum } from '@/content/validation/FieldValidator';
import { fieldIdNotValidError } from '../texts/fieldIdNotValidError';

const identificationFields = { ssn: 'registrationSSN', sin: 'registrationSIN', altId: 'registrationAN' } as const;

/** Says what is wrong with each field; the words for a wrong card number and ZIP code are the page's own. */
export function checkCardOwner(owner: CardOwner, wrong: { cardNumber: string; zipCode: string }) {
  const { cardNumber, zipCode, identificationType, identificationNumber } = owner;
  const id = identificationCodes[identificationType];
  return {
    cardNumber: problemOf(cardNumber, 'registrationCreditCard', commonTexts.noInputError, wrong.cardNumber),
    zipCode: problemOf(zipCode, 'registrationZipCode', commonTexts.fmaZipCodeEmptyError, wrong.zipCode),
    identificationNumber: problemOf(
      identificationNumber,
      identificationFields[identificationType],
      `Please enter ${id} and try again.`,
      fieldIdNotValidError(id),
    ),
  };
}

/** What to say of a value that is missing or breaks the rules of its field; undefined when all is well. */
export function problemOf(
  value: string,
  field: ValidationTextFieldEnum,
  missing: string,
  wrong = missing,
): string | undefined {
  if (value === '') return missing;
  return FieldValidator.validate(value, field).isValid ? undefined : wrong;
}
