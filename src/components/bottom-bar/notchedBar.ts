/** Shares of the bar's width. */
const notchWidth = 0.163;

/**
 * The outline of a bar with a notch in its top edge, for a screen of this width. The bar is three screens wide and the
 * notch in its middle is meant for the first of `count` tabs, so that moving the bar moves the notch.
 */
export function notchedBar(width: number, height: number, count: number): string {
  const at = (share: number, points = 0) => (1 + share) * width + points;
  const left = (1 / count - notchWidth) / 2;
  const right = left + notchWidth;
  return [
    'M0 0',
    `H${at(left - 0.035)}`,
    `C${at(left + 0.05379)} ${0.05 * height} ${at(left, -9)} ${0.54 * height} ${at(left + 0.08639)} ${0.579 * height}`,
    `C${at(right, 6.2)} ${0.52 * height} ${at(right - 0.05216)} 0 ${at(right + 0.01, 12)} 0`,
    `H${3 * width}V${height}H0Z`,
  ].join('');
}
