import type { InputFormatter } from './inputFormatters';
import { applyMask, maskedInputFormatter, unmaskedText } from './maskedInputFormatter';

/** Cards that begin with 34 or 37 have 15 digits, printed in groups of their own. */
const maskFor = (digits: string) => (/^3[47]/.test(digits) ? '#### ###### #####' : '#### #### #### ####');

/** "4111111111114821" as it stands on the card. */
export const formatCardNumber = (digits: string) => applyMask(maskFor(digits), digits);

export const cardNumberInputFormatter: InputFormatter = (before, after) =>
  maskedInputFormatter(maskFor(unmaskedText(after.text)))(before, after);
