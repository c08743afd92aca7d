import { EmailAddressValidator } from './EmailAddressValidator';

it.each([
  'a@b',
  'jane.roe@mail.bank.example',
  '"jane roe"@mail.example',
  'josé@münchen.example',
  'jane@mail.c0m',
  `${'a'.repeat(64)}@${'b'.repeat(63)}`,
  'jane@[10.20.30.40]',
  'jane@[IPv6:2001:db8::1]',
])('accepts %s', address => expect(EmailAddressValidator.validate(address)).toBe(true));

it.each([
  '',
  'jane',
  'jane@',
  '.jane@mail.example',
  'jane..roe@mail.example',
  'jane roe@mail.example',
  'jane@mail.example.',
  'jane@-mail.example',
  'jane@mail.com1',
  `${'a'.repeat(65)}@b`,
  `a@${'b'.repeat(64)}`,
  `a@${'b.'.repeat(126)}b`,
  'jane@[10.20.30.256]',
  'jane@[IPv6:2001::db8::1]',
  'jane@[10.20.30.40',
])('refuses %s', address => expect(EmailAddressValidator.validate(address)).toBe(false));
