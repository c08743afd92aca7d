import { identificationCodes } from '@/components/card-owner/CardOwner';
import { fillText } from '@/content/placeholders/fillValues';
import { FieldValidator } from '@/content/validation/FieldValidator';
import { formatCardNumber } from '@/core/util/input/cardNumber';
import type { NewCard } from '../data/activateCard';
import type { publicActivationTexts } from '../texts/activationTexts';

/** Says what is wrong with each field. */
export function checkNewCard(card: NewCard, texts: typeof publicActivationTexts) {
  const { cardNumber, expirationDate, zipCode, identificationType, identificationNumber } = card;
  const idfield = identificationCodes[identificationType];
  return {
    // As it is printed, with its blanks.
    cardNumber: problemOf(cardNumber, formatCardNumber(cardNumber).length >= 16, [
      texts.cardNumberMissing,
      texts.cardNumberWrong,
    ]),
    expirationDate: problemOf(expirationDate, /^(0[1-9]|1[0-2])\d\d$/.test(expirationDate), [
      texts.expirationDateMissing,
      texts.expirationDateWrong,
    ]),
    zipCode: problemOf(zipCode, FieldValidator.validate(zipCode, 'registrationZipCode').isValid, [
      texts.zipCodeMissing,
      texts.zipCodeWrong,
    ]),
    identificationNumber: problemOf(identificationNumber, identificationNumber.length === 4, [
      fillText(texts.identificationMissing, { idfield }),
      fillText(texts.identificationWrong, { idfield }),
    ]),
  };
}

function problemOf(value: string, isRight: boolean, [missing, wrong]: [missing: string, wrong: string]) {
  if (value === '') return missing;
  return isRight ? undefined : wrong;
}
