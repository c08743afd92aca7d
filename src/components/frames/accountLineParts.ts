/**
 * Takes apart the line in which the app keeps whose card is on show: "Harbor Home", a line break,
 * "Harbor Home Card •1234".
 */
export function accountLineParts(line: string) {
  const [clientName, cardLine = ''] = line.split('\n');
  const [, cardName = cardLine, lastDigits = ''] = /^(.*) •(.*)$/.exec(cardLine) ?? [];
  return { clientName, cardName, lastDigits };
}
