import { acceptTyped } from './acceptTyped';
import { cardNumberInputFormatter } from './cardNumber';
import { acceptOnly, limitLength, smartQuoteInputFormatter } from './characterFilters';
import {
  alphanumericMaskFormatter,
  currencyInputFormatter,
  dateInputFormatter,
  type EditValue,
  type InputFormatter,
  separatorInputFormatter,
  typedAmount,
} from './inputFormatters';
import { applyMask, maskedInputFormatter, unmaskedText } from './maskedInputFormatter';

const amount = currencyInputFormatter();
const wholeDollars = currencyInputFormatter(0);
const expiry = separatorInputFormatter('XX/XX', '/');
const phone = maskedInputFormatter('###-###-####');
const lastName = acceptTyped(/[a-z]/i, 8);
const postalCode = maskedInputFormatter('### ###', /[a-zA-Z0-9]/);

// The bar is the caret; "<" deletes the character before it; several characters in one entry are pasted.
it.each<[string, InputFormatter, string, string[], string[]]>([
  ['amount', amount, '|', ['1', '2', '3', '4', '5'], ['$0.01|', '$0.12|', '$1.23|', '$12.34|', '$123.45|']],
  ['amount', amount, '$0.12|', ['<', '<'], ['$0.01|', '|']],
  ['amount', amount, '$1,2|34.56', ['<', '9'], ['$134.56|', '$1,345.69|']],
  ['amount', amount, '|', ['-', '5', 'x'], ['-|', '-$0.05|', '-$0.05|']],
  ['amount', amount, '|', ['USD 1,234.50'], ['$1,234.50|']],
  ['whole dollars', wholeDollars, '|', ['1', '2', '3', '4', '5'], ['$1|', '$12|', '$123|', '$1,234|', '$12,345|']],
  ['whole dollars', wholeDollars, '|', ['12', '.', '5', '<', '<'], ['$12|', '$12.|', '$12.|', '$12|', '$1|']],
  ['whole dollars', wholeDollars, '|', ['$50,000.00'], ['$50,000.|']],
  [
    'date',
    dateInputFormatter,
    '|',
    ['1', '3', '4', '5', '1990', '7'],
    '1| 01/| 01/4| 01/04/| 01/04/1990| 01/04/1990|'.split(' '),
  ],
  ['date', dateInputFormatter, '05/01/|', ['<', '<', '2'], ['05/01|', '05/0|', '05/02/|']],
  ['date', dateInputFormatter, '|', ['05012024'], ['05/01/2024|']],
  ['date', dateInputFormatter, '|/01/1990', ['1', '2'], ['1|0/11/990', '12|/01/1990']],
  [
    'card number',
    cardNumberInputFormatter,
    '|',
    ['371234567890123', '4', '5'],
    ['3712 345678 90123|', '3712 345678 90123|', '3712 345678 90123|'],
  ],
  ['card number', cardNumberInputFormatter, '1234 5|678 9012 3456', ['9'], ['1234 5|678 9012 3456']],
  ['card number', cardNumberInputFormatter, '1234| 5678', ['9', '<', '<'], ['1234 9|567 8', '1234| 5678', '123|5 678']],
  ['expiry', expiry, '|', ['1', '2', '3', '4', '5'], ['1|', '12|', '12/3|', '12/34|', '12/34|']],
  ['expiry', expiry, '12/3|', ['<', '3', '<'], ['12/|', '12/3|', '12/|']],
  ['expiry', expiry, '1|2/3', ['5'], ['15|/23']],
  ['name', smartQuoteInputFormatter, 'O|', ['’', '“', 'x‘y'], ["O'|", 'O\'"|', 'O\'"x‘y|']],
  ['password', smartQuoteInputFormatter, 'a-|', ['<', '—', 'b'], ['a|', 'a--|', 'a--b|']],
  ['ZIP code', alphanumericMaskFormatter, '|', ['02139-1234', '5', '<'], ['02139|', '02139|', '0213|']],
  ['code', alphanumericMaskFormatter, '|', ['M5V-3L', '-', '9', '1'], ['M5V3L|', 'M5V3L|', 'M5V3L9|', 'M5V3L9|']],
  ['phone', phone, '55|', ['5', 'x', '1', '<', '<'], ['555|', '555|', '555-1|', '555|', '55|']],
  [
    'phone',
    phone,
    '555-123-456|',
    ['7', '8', '<', '8'],
    '555-123-4567| 555-123-4567| 555-123-456| 555-123-4568|'.split(' '),
  ],
  [
    'phone',
    phone,
    '555-|123-4567',
    ['9', '<', '<', '9'],
    ['555|-123-4567', '55|1-234-567', '5|12-345-67', '59|1-234-567'],
  ],
  ['phone', phone, '|', ['(555) 123-4567'], ['555-123-4567|']],
  ['phone', phone, '|', ['+1 555 123 4567', '+1 555 123 4567 ext. 8'], ['555-123-4567|', '555-123-4567|']],
  ['phone', phone, '555|', ['+44 20 7946 0958', '+'], ['555|', '555|']],
  ['postal code', postalCode, '|', ['K1A-0B1', '<', '<', '<'], ['K1A 0B1|', 'K1A 0B|', 'K1A 0|', 'K1A|']],
  ['name', acceptOnly(/[a-z]/), 'ab|c', ['1', 'd2e'], ['ab|c', 'abde|c']],
  [
    'stored name',
    lastName,
    "O'Brien|",
    ['1', 's', 'on', '<', "'"],
    "O'Brien| O'Briens| O'Briens| O'Brien| O'Brien|".split(' '),
  ],
  ['stored name', lastName, "O|'Brien", ["'", 'x', '<', '<'], ["O|'Brien", "Ox|'Brien", "O|'Brien", "|'Brien"]],
  ['name', lastName, '|', ['Garc', 'í', 'a', '<', 'á'], 'Garc| Garci| Garcia| Garci| Garcia|'.split(' ')],
  ['stored name', lastName, 'Núñez|', ['Ü', '<'], ['NúñezU|', 'Núñez|']],
  ['stored name', lastName, 'Featherstone|', ['x', '<'], ['Featherstone|', 'Featherston|']],
  ['code', limitLength(4), '12|3', ['4', '5', '<', '678'], ['124|3', '124|3', '12|3', '126|3']],
  ['message', limitLength(4), '12|3', ['😀', '4'], ['12|3', '124|3']],
])('%s: edits show text and caret in one step', (_name, format, start, edits, expected) => {
  let value = read(start);
  const shown = edits.map(edit => {
    value = format(value, edited(value, edit));
    return `${value.text.slice(0, value.caret)}|${value.text.slice(value.caret)}`;
  });

  expect(shown).toEqual(expected);
});

it('keeps up with keys that come before the field is redrawn', () => {
  const typeFast = (format: InputFormatter, keys: string) =>
    [...keys].reduce((shown, _key, index) => format(shown, read(`${keys.slice(0, index + 1)}|`)), read('|')).text;

  expect(typeFast(amount, '12345')).toBe('$123.45');
  expect(typeFast(dateInputFormatter, '053')).toBe('05/3');
  expect(typeFast(expiry, '1234')).toBe('12/34');
  expect(typeFast(phone, '5551234567')).toBe('555-123-4567');
});

it('reads and changes what is in a mask', () => {
  expect(applyMask('(###) ###-####', '555-123-4567')).toBe('(555) 123-4567');
  expect(applyMask('### ###', '123456')).toBe('123 456');
  expect(unmaskedText('(555) 123-4567')).toBe('5551234567');
});

it.each([
  ['$1,234.56', 123456],
  ['$12.', 1200],
  ['-$0.05', -5],
  ['', undefined],
  ['-', undefined],
])('reads the amount %j', (text, cents) => expect(typedAmount(text)).toBe(cents));

const read = (shown: string): EditValue => ({ text: shown.replace('|', ''), caret: shown.indexOf('|') });

function edited({ text, caret }: EditValue, edit: string): EditValue {
  const left = edit === '<' ? text.slice(0, Math.max(caret - 1, 0)) : text.slice(0, caret) + edit;
  return { text: left + text.slice(caret), caret: left.length };
}
