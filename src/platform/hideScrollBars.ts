/** Phones show theirs only while somebody scrolls. */
export const hideScrollBars = () => {};
