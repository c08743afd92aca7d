// What a screen reader says instead of what stands on the screen.

/** Digits one by one instead of as a number. */
export const spokenDigits = (digits: string): string => [...digits].join(' ');

const expansions = {
  'you’ll': 'you will',
  'I’ll': 'I will',
  'we’ll': 'we will',
  'they’ll': 'they will',
  'it’s': 'it is',
  'don’t': 'do not',
  'can’t': 'cannot',
  'won’t': 'will not',
};

/** "We’ll" becomes "we will". */
export const expandContractions = (text: string): string =>
  Object.entries(expansions).reduce(
    (spoken, [contraction, words]) => spoken.replace(new RegExp(`\\b${contraction}\\b`, 'gi'), words),
    text,
  );
