/*
 * Pins down the field rules, the password rating and the lists of considerations built from them.
 * Expected names are the built-in wordings, so rewording a rule breaks these tests even when its
 * logic is unchanged.
 */
import { considerationItems, newPasswordItems } from './considerations';
import { FieldValidator, passwordStrength, type ValidationTextFieldEnum } from './FieldValidator';
import { minCharactersRule, noUserNameOnPasswordRule, uniquePasswordRule } from './ValidationRule';

const specialRule =
  'Must include a special character like one of the following: ! # $ % & ’ ( ) * + , - . : ; < = > ? @ [ ] ^ _ ` { | } ~';

// Failed names come in the order of the field's rules, as the empty password shows.
// "Abcdefgh1234/" misses only the special character, because "/" does not count as one.
it.each<[ValidationTextFieldEnum, string, string[]]>([
  ['registrationUsername', 'jane_roe', []],
  ['registrationUsername', 'abc', ['Must be 7-15 characters']],
  ['registrationUsername', '1234567', ['No spaces or special characters']],
  ['registrationPassword', 'Sandbox-2024!', []],
  ['registrationPassword', 'Abcdefgh1234/', [specialRule]],
  [
    'accountSettingPassword',
    '',
    [
      'Must be at least 12 characters',
      'Must contain at least one number',
      'Must contain a capital and lowercase letter',
      specialRule,
    ],
  ],
  ['registrationCreditCard', '4111 1111', ['only digits are allowed']],
  ['registrationZipCode', '10001', []],
  ['registrationZipCode', 'K1A0B1', []],
  ['registrationZipCode', '100012', ['Zip Code must be in valid format']],
  ['registrationAN', 'AB12', []],
  ['registrationSSN', '12345', ['Must have Max of 4 characters']],
  ['registrationEmail', 'jane.roe@mail.example', []],
  ['registrationEmail', 'jane.roe', ['Must provide valid email id']],
  ['registrationPhoneNumber', '+1 (555) 010-1234', []],
  ['registrationPhoneNumber', '5550101234', []],
  ['registrationPhoneNumber', '0101234', ['Must be valid phone number']],
])('%s: %j', (field, value, failedRuleNames) => {
  expect(FieldValidator.validate(value, field)).toEqual({ failedRuleNames, isValid: failedRuleNames.length === 0 });
});

// The number of misses picks the rating: "abcdefghijk!" lacks a digit and a capital, so two misses
// give medium_50, and a third gives weak. Spaces, foreign letters and excess length together add
// at most one miss.
it.each([
  ['Abcdefgh123!', 'strong'],
  ['Abcdefgh1234', 'medium'],
  ['abcdefghijk!', 'medium_50'],
  ['abcdefghijkl', 'weak'],
  ['            ', 'weak'],
  ['Sunny Day-2024', 'medium'],
  ['Sünny-Day2024', 'medium'],
  [`Sunny-Day2024${'x'.repeat(52)}`, 'medium'],
])('rates the password %j as %s', (password, strength) => expect(passwordStrength(password)).toBe(strength));

// The last password has 13 + 52 = 65 characters, one over the limit.
it.each([
  ['Sunny-Day2024', []],
  ['Sunny Day-2024', ['Cannot contain spaces']],
  ['Sünny-Day2024', ['Cannot contain accented letters, emojis or symbols like €']],
  [`Sunny-Day2024${'x'.repeat(52)}`, ['Cannot have more than 64 characters']],
])('names what is wrong with the password %j, and nothing else', (password, wrong) => {
  const missed = newPasswordItems(password, 'jane_roe').filter(({ state }) => state === 'notValid');
  expect(missed.map(({ text }) => text)).toEqual(wrong);
});

it('says for a screen reader whether a rule is met', () => {
  // Picks the first and fourth rules by position, so reordering the password rules breaks this
  // test.
  const [length, , , special] = FieldValidator.rulesFor('registrationPassword');

  expect(length.statusText('short')).toBe('Password does not meet requirement of having at least 12 characters.');
  expect(special.statusText('a-b')).toBe('Password meets requirement of having at least one special character.');
});

it('answers for a long user name, too, instead of trying every way to read it', () => {
  expect(FieldValidator.validate(`${'a'.repeat(5000)}!`, 'registrationUsername').isValid).toBe(false);
});

// uniquePasswordRule is recognised by identity and gets no state, even for an empty value.
// "My-Jane_Roe-1" has 13 characters, enough for the minimum, but contains the user name once
// letter case is ignored.
it('lists what a new password wants, and does not judge before something was typed', () => {
  const rules = [minCharactersRule(12), noUserNameOnPasswordRule('jane_roe'), uniquePasswordRule];
  const statesOf = (password: string) => considerationItems(rules, password).map(({ state }) => state);

  expect(statesOf('')).toEqual(['initial', 'initial', undefined]);
  expect(statesOf('My-Jane_Roe-1')).toEqual(['valid', 'notValid', undefined]);
});
