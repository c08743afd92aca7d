import { File } from 'expo-file-system';

/** In bytes; undefined for a file that is not there. */
export const fileSizeOf = async (uri: string): Promise<number | undefined> => new File(uri).info().size;
