import { CrashLog } from '@/core/crash/CrashLog';
import { withTimeLimit } from '@/core/util/withTimeLimit';

/** Begins a piece of the start that no page waits for. Whatever goes wrong in it is reported and stays in it. */
export async function startStep(name: string, step: () => Promise<unknown>) {
  try {
    await withTimeLimit(step());
  } catch (error) {
    void CrashLog.recordError(`The start of "${name}" failed`, error);
  }
}
