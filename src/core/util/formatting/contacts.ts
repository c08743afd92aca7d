/** "mARY" becomes "Mary". */
export const capitalize = (text: string): string => text.slice(0, 1).toUpperCase() + text.slice(1).toLowerCase();

/** For names and addresses, which the bank sends in capitals. */
export const toTitleCase = (text: string): string => text.trim().split(' ').map(capitalize).join(' ');

/** "XXX-XXX-4567" */
export const maskPhone = (phone: string): string => (phone.length < 8 ? phone : `XXX-XXX-${phone.slice(-4)}`);

/** "j••••••e@mail.example" */
export function maskEmail(email: string): string {
  const at = email.indexOf('@');
  return at < 2 ? email : email[0] + '•'.repeat(at - 2) + email.slice(at - 1);
}

/** Lets a long e-mail address go on in the next line behind one of its parts. Only for showing it. */
export const insertZeroWidthSpaces = (email: string): string => email.replace(/[^a-z\d]+/gi, '$&\u200B');

/** "800-555-0142" */
export const formatPhoneNumber = (text: string): string => {
  const digits = text.replace(/\D/g, '').slice(0, 11);
  return [digits.slice(0, 3), digits.slice(3, 6), digits.slice(6)].filter(Boolean).join('-');
};
