import { commonTexts } from '@/content/tables/commonTexts';

/** The name of a field with what it holds. A list of digits is read one by one, and hidden text only counted. */
export function spokenFieldLabel(label: string, value: string, isHidden = false): string {
  if (isHidden) return `${label} ${value.length} Characters`;
  const characters = value.replaceAll(' ', '');
  return `${label} ${/^\d+$/.test(characters) ? `[${[...characters].join(', ')}]` : value}`.trimEnd();
}

/** Says that there is an error, also where the text itself has been emptied; "" while there is none. */
export function spokenErrorText(errorText: string | undefined, label = '', value?: string): string {
  if (errorText === undefined) return '';
  const missing = value === '' ? `${label} is required` : '';
  return [commonTexts.commonErrorMsg, errorText, missing].filter(Boolean).join(' ');
}
