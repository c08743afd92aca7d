const emailAddresses = /[^\s@]+@[^\s@]+/g;
/** Nine digits or more, grouped or not: phone, card, account and identity numbers. */
const longNumbers = /\(?\d(?:[\s().-]*\d){8,}/g;

/** People type into search fields, and error messages repeat, what analytics must never learn. */
export const withoutPersonalData = (text: string) => text.replace(emailAddresses, '…').replace(longNumbers, '…');
