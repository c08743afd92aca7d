/** Many people tap everything twice: what comes sooner than this after a tap belongs to it. */
export const doubleTapMs = 500;
