import { pageTexts, spokenText, text } from '../pageTexts';

/** The rules of user names and passwords, and what a screen reader says about each. */
export const validationTexts = pageTexts('registrationPage', {
  passwordValidationMustContainRange: text('password-validation-must-contain-range', 'Must be {{range}} characters'),
  passwordValidationMustContainSpecialCharacters: text(
    'password-validation-must-contain-special-characters',
    'Must include a special character like one of the following: ! # $ % & ’ ( ) * + , - . : ; < = > ? @ [ ] ^ _ ` { | } ~',
  ),
  passwordValidationMustContainLowerase: text(
    'password-validation-must-contain-lowerase',
    'Must contain a capital and lowercase letter',
  ),
  passwordValidationMustContainNumber: text(
    'password-validation-must-contain-number',
    'Must contain at least one number',
  ),
  passwordValidationCannotContainSpaces: text('password-validation-cannot-contain-spaces', 'Cannot contain spaces'),
  passwordValidationTooLong: text('password-validation-too-long', 'Cannot have more than 64 characters'),
  passwordValidationUnusualCharacters: text(
    'password-validation-unusual-characters',
    'Cannot contain accented letters, emojis or symbols like €',
  ),
  passwordValidationCannotContainPassword: text(
    'password-validation-cannot-contain-password',
    'Username cannot appear in password',
  ),
  chooseNewUniquePassword: text('choose-new-unique-password', 'Choose a new unique password for online access.'),

  passwordMinLengthPass: spokenText(
    'password-min-length-pass',
    'Password meets requirement of having at least 12 characters.',
  ),
  passwordMinLengthFail: spokenText(
    'password-min-length-fail',
    'Password does not meet requirement of having at least 12 characters.',
  ),
  passwordMinDigitPass: spokenText(
    'password-min-digit-pass',
    'Password meets requirement of having at least one number.',
  ),
  passwordMinDigitFail: spokenText(
    'password-min-digit-fail',
    'Password does not meet requirement of having at least one number.',
  ),
  passwordUpperLowerPass: spokenText(
    'password-upper-lower-pass',
    'Password meets requirement of having at least one capital and one lowercase letter.',
  ),
  passwordUpperLowerFail: spokenText(
    'password-upper-lower-fail',
    'Password does not meet requirement of having at least one capital and one lowercase letter.',
  ),
  passwordSpecialPass: spokenText(
    'password-special-pass',
    'Password meets requirement of having at least one special character.',
  ),
  passwordSpecialFail: spokenText(
    'password-special-fail',
    'Password does not meet requirement of having at least one special character.',
  ),
  usernameMinMaxPass: spokenText(
    'username-min-max-pass',
    'Username meets minimum requirement of 7 to 15 characters in length.',
  ),
  usernameMinMaxFail: spokenText(
    'username-min-max-fail',
    'Username does not meet minimum requirement of 7 to 15 characters in length.',
  ),
  usernameSpecialPass: spokenText(
    'username-special-pass',
    'Username meets requirement of having no spaces or special characters.',
  ),
  usernameSpecialFail: spokenText(
    'username-special-fail',
    'Username does not meet requirement. It cannot have spaces or special characters.',
  ),
});
