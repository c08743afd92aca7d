import { fillText } from '@/content/placeholders/fillValues';
import { commonTexts } from '@/content/tables/commonTexts';

/** "Please enter a valid ZIP code." */
export const fieldIdNotValidError = (fieldName: string): string =>
  fillText(commonTexts.fieldIdNotValidErrorText, { id: fieldName });
