import { capitalize, formatPhoneNumber, maskEmail, maskPhone, toTitleCase } from './contacts';
import { escapeHtml, extractFirstParagraph, extractStrongText, stripHtml } from './html';
import { formatCurrency, formatDollars, groupThousands } from './money';
import { expandContractions } from './speech';

it.each([
  [formatCurrency, 123450, '$1,234.50'],
  [formatCurrency, 123456789012, '$1,234,567,890.12'],
  [formatCurrency, -500, '-$5.00'],
  [formatCurrency, 7, '$0.07'],
  [formatCurrency, 0, '$0.00'],
  [formatDollars, 700, '$7.00'],
  [formatDollars, 710, '$7.1'],
  [formatDollars, 1225, '$12.25'],
  [groupThousands, 12345, '12,345'],
  [groupThousands, -123, '-123'],
])('%p writes %i as %s', (format, amount, shown) => {
  expect(format(amount)).toBe(shown);
});

it('leaves the decimals of zero away where they are not wanted', () => {
  expect(formatCurrency(0, { keepZeroDecimals: false })).toBe('$0');
  expect(formatCurrency(100, { keepZeroDecimals: false })).toBe('$1.00');
});

it.each([
  [formatPhoneNumber, '(800) 555-0142', '800-555-0142'],
  [formatPhoneNumber, '18005550142999', '180-055-50142'],
  [formatPhoneNumber, '8005', '800-5'],
  [formatPhoneNumber, 'none', ''],
  [maskPhone, '5551234', '5551234'],
  [maskPhone, '5551234567', 'XXX-XXX-4567'],
  [maskEmail, '@mail.example', '@mail.example'],
  [maskEmail, 'a@mail.example', 'a@mail.example'],
  [maskEmail, 'ab@mail.example', 'ab@mail.example'],
  [maskEmail, 'hello@mail.example', 'h•••o@mail.example'],
  [capitalize, 'mARY ANN', 'Mary ann'],
  [toTitleCase, ' 12  OAK STREET ', '12  Oak Street'],
  [toTitleCase, '', ''],
  [expandContractions, 'We’ll see. Don’t worry, it’s fine', 'we will see. do not worry, it is fine'],
  [stripHtml, '<p>AT&T&nbsp;store;<br/>open</p>', ' AT&T store; open '],
  [stripHtml, '<b>Joint &lt;Ann &amp; Bob&gt;</b>', ' Joint <Ann & Bob> '],
  [escapeHtml, `"A&B" <o'x@y.example>`, '&quot;A&amp;B&quot; &lt;o&#39;x@y.example&gt;'],
  [extractStrongText, '<p><STRONG>Not\nnow</STRONG> <strong>b</strong></p>', 'Not\nnow'],
  [extractStrongText, 'plain', 'Error'],
  [extractFirstParagraph, '<b>x</b><p>One</p><p>Two</p>', 'One'],
  [extractFirstParagraph, 'plain', 'plain'],
])('%p turns %j into %j', (change, text, changed) => {
  expect(change(text)).toBe(changed);
});
