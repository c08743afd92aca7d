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
    return status === 200 ? readDocument(body, members) : left(new NoDocumentError(`Status ${status}`));
  } catch (error) {
    return left(error as Error);
  }
}

/** Fetches what is never taken back: without an item it would empty what the last good answer filled. */
export async function fetchItem(url: string, ...members: readonly string[]): Promise<Either<Error, JsonObject>> {
  const answer = await fetchDocument(url, members);
  const hasItem = (document: JsonObject) =>
    members.some(member => isJsonObject(jsonAt(document, 'data', member, 'item')));
  return answer.flatMap(document => (hasItem(document) ? right(document) : left(new NoDocumentError('No item'))));
}

function readDocument(body: string, members: readonly string[]): Either<Error, JsonObject> {
  // Bytes that are no text have become "\uFFFD": a damaged document must not replace a good one.
  const document = body.includes('\uFFFD') ? undefined : parsed(body);
  if (!isJsonObject(document)) return left(new NoDocumentError('Not a document'));
  if (document.errors || document.error) return left(new NoDocumentError('The query failed'));
  const { data } = document;
  const isKnown = isJsonObject(data) && members.some(member => Object.hasOwn(data, member));
  return isKnown ? right(document) : left(new NoDocumentError('Another document'));
}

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
