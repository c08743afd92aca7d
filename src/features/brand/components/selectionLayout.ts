// What several parts of the selection page have to know of each other's places.

export const searchHeaderHeight = 110;
export const gridLeft = 18;
/** The room for the alphabet. */
export const gridRight = 28;
/** What lies above the cards keeps to their edges. */
export const besideCards = { paddingLeft: gridLeft + 10, paddingRight: gridRight + 10 };
