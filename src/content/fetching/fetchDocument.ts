import { CrashLog } from '@/core/crash/CrashLog';
import { cacheControl } from '@/core/network/cacheControl';
import { sendHttp } from '@/core/network/http';
import { isJsonObject, type JsonObject, jsonAt } from '@/core/records/json';
import { type Either, left, right } from '@/core/result/Either';
import { TimeoutError } from '@/core/util/withTimeLimit';

/** The content server answered, but not with the document that was asked for. */
export class NoDocumentError extends Error {
  override name = 'NoDocumentError';
}

/**
 * Asks the content server for one document, whose "data" has one of the `members`. The failure says whether the server
 * answered at all.
 */
export async function fetchDocument(url: string, members: readonly string[]): Promise<Either<Error, JsonObject>> {
  try {
    const { status, body } = await sendHttp({ url, headers: cacheControl() });
    if (status !== 200) return left(new NoDocumentError(`Status ${status}`));
    return readDocument(body.includes('\uFFFD') ? await fetchSoundText(url) : body, members);
  } catch (error) {
    return left(error as Error);
  }
}

/**
 * A "\uFFFD" stands where bytes were no text, or where an editor has copied one. Only the bytes tell. A damaged document
 * comes empty: it must not replace a good one.
 */
async function fetchSoundText(url: string): Promise<string> {
  const { file } = await sendHttp({ url, headers: cacheControl(), wantsFile: true });
  try {
    return new TextDecoder('utf-8', { fatal: true }).decode(file);
  } catch {
    return '';
  }
}

/** Fetches what is never taken back: without an item it would empty what the last good answer filled. */
export async function fetchItem(url: string, ...members: readonly string[]): Promise<Either<Error, JsonObject>> {
  const answer = await fetchDocument(url, members);
  const isWhole = (document: JsonObject) =>
    !document.errors && members.some(member => isJsonObject(jsonAt(document, 'data', member, 'item')));
  return answer.flatMap(document => (isWhole(document) ? right(document) : left(new NoDocumentError('No whole item'))));
}

function readDocument(body: string, members: readonly string[]): Either<Error, JsonObject> {
  const document = parsed(body);
  if (!isJsonObject(document)) return left(new NoDocumentError('Not a document'));
  // Beside a whole list, errors only tell what is missing in its entries.
  const hasList = members.some(member =>
    Object.values(jsonAt(document, 'data', member, 'item') ?? {}).some(isWholeList),
  );
  if (document.error || (document.errors && !hasList)) return left(new NoDocumentError('The query failed'));
  const { data } = document;
  const isKnown = isJsonObject(data) && members.some(member => Object.hasOwn(data, member));
  return isKnown ? right(document) : left(new NoDocumentError('Another document'));
}

/** What the server could not find is null: the list itself, or an entry. */
const isWholeList = (value: unknown) => Array.isArray(value) && value.length > 0 && value.every(isJsonObject);

function parsed(body: string): unknown {
  try {
    return JSON.parse(body);
  } catch {
    return undefined;
  }
}

/** What crash reports call a document that did not come. */
export interface ProblemNames {
  /** The server answered, but without the document; the address follows. */
  refused: string;
  late: string;
  failed: string;
}

export function reportProblem(error: Error, names: ProblemNames, url: string) {
  if (error instanceof NoDocumentError) void CrashLog.recordError(names.refused + url);
  else void CrashLog.recordError(error instanceof TimeoutError ? names.late : names.failed);
}
