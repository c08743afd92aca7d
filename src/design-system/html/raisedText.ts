const raised: Record<string, string> = {
  ...Object.fromEntries([...'⁰¹²³⁴⁵⁶⁷⁸⁹'].map((character, digit) => [String(digit), character])),
  '(': '⁽',
  ')': '⁾',
};

/** The number of a footnote. Phones cannot raise a part of a text, but there are raised digits. */
export const raisedText = (text: string): string => text.replace(/[\d()]/g, character => raised[character]);
