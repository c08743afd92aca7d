import { fillText } from './placeholders/fillValues';
import { commonTexts } from './tables/commonTexts';

/** "Please enter a valid ZIP code." */
export const fieldIdNotValidError = (fieldName: string): string =>
  fillText(commonTexts.fieldIdNotValidErrorText, { id: fieldName });
