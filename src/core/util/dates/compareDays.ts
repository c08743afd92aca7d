/** Sorts days and moments, the earliest first. `localeCompare` would load a language's rules, for which the home has no time. */
export const compareDays = (a: string, b: string) => Number(a > b) - Number(a < b);
