// Browsers give the app no folder for temporary files: they lie in the page's memory.

const addresses = new Set<string>();

export function writeTemporaryFile(_name: string, bytes: Uint8Array): string {
  const address = URL.createObjectURL(new Blob([bytes.slice()]));
  addresses.add(address);
  return address;
}

export function clearTemporaryFilesAtLogOut() {
  for (const address of addresses) URL.revokeObjectURL(address);
  addresses.clear();
}

// Nobody else can read them while the app is left.
export const clearTemporaryFiles = () => {};
export const keepTemporaryFilesDuring = <T>(dialog: () => Promise<T>): Promise<T> => dialog();
