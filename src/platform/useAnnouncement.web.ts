/**
 * Takes the text as on phones but ignores it and announces nothing.
 */
export const useAnnouncement = (_text: string | undefined) => {};
