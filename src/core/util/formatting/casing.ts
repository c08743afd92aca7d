/** "mARY" becomes "Mary". */
export const capitalize = (text: string): string => text.slice(0, 1).toUpperCase() + text.slice(1).toLowerCase();

/** For names and addresses, which the bank sends in capitals. */
export const toTitleCase = (text: string): string => text.trim().split(' ').map(capitalize).join(' ');
