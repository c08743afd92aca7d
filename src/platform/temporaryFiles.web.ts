/** Browsers give the app no folder for temporary files. */
export const TemporaryFiles = {
  clear() {},
  clearAtLogOut() {},
  keepDuring: <T>(dialog: () => Promise<T>): Promise<T> => dialog(),
};
