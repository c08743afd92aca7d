/** For views that lie below something else: `inert` is the browser's word for it, phones know `aria-hidden`. */
export const outOfReach = { inert: true, 'aria-hidden': true };
