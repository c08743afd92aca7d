/** No answer within the time limit. The request itself may have reached the bank and been carried out. */
export class TimeoutError extends Error {
  override name = 'TimeoutError';
}

const defaultTimeoutMs = 30_000;

/** Ends the wait, not the work: a late result is dropped. */
export async function withTimeLimit<T>(work: Promise<T>, timeoutMs = defaultTimeoutMs): Promise<T> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const limit = new Promise<never>((_resolve, reject) => {
    timer = setTimeout(() => reject(new TimeoutError(`No answer within ${timeoutMs} ms`)), timeoutMs);
  });
  try {
    return await Promise.race([work, limit]);
  } finally {
    clearTimeout(timer);
  }
}
