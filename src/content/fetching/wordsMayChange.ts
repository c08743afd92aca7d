/**
 * Whether nobody reads the words of a page for what they agree to: those above a tick stay as they were when it was set.
 * The start of the app says how to know.
 */
export const wordsMayChange = {
  isNow: () => true,
  /** Whether no page is open on which people agree to something: the next one can begin with other words. */
  isBeforeConsent: () => true,
};
