/** Lets a long e-mail address go on in the next line, behind one of its signs. Only for showing it. */
export const insertZeroWidthSpaces = (email: string): string => email.replace(/[@._-]/g, '$&\u200B');
