// Browsers give the app no folder for temporary files.
export const clearTemporaryFiles = () => {};
export const clearTemporaryFilesAtLogOut = () => {};
export const keepTemporaryFilesDuring = <T>(dialog: () => Promise<T>): Promise<T> => dialog();
