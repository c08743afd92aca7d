import { CrashLog } from '@/core/crash/CrashLog';
import { TimeoutError } from '@/core/network/http';
import { NoDocumentError } from './fetchDocument';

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
