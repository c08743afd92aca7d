import { maskEmail, maskPhone } from './maskContact';

it.each([
  ['5551234', '5551234'],
  ['5551234567', 'XXX-XXX-4567'],
])('shows the phone number %s as %s', (phone, shown) => {
  expect(maskPhone(phone)).toBe(shown);
});

it.each([
  ['@mail.example', '@mail.example'],
  ['a@mail.example', 'a@mail.example'],
  ['ab@mail.example', 'ab@mail.example'],
  ['hello@mail.example', 'h•••o@mail.example'],
])('shows the address %s as %s', (email, shown) => {
  expect(maskEmail(email)).toBe(shown);
});
