import { session } from '@/core/session/Session';

/** Takes a picked file over and gives its new address. */
export async function takeDraftFile(uri: string): Promise<string> {
  session.scope.signal.addEventListener('abort', () => deleteDraftFile(uri));
  return uri;
}

export const readDraftFile = async (uri: string) => new Uint8Array(await (await fetch(uri)).arrayBuffer());

export const deleteDraftFile = (uri: string) => URL.revokeObjectURL(uri);
