/** For texts in which the bank's editors write a line break as a backslash and "n". */
export const withLineBreaks = (text: string): string => text.replaceAll('\\n', '\n');
