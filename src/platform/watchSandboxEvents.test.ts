/*
 * Runs the reconnecting reader against scripted fetch answers on fake time, then checks which
 * events it told.
 */
import { watchSandboxEvents } from './watchSandboxEvents';

/** What the sandbox sends until it stops. */
const answerWith = (...chunks: string[]) => {
  const body = new ReadableStream({
    start(controller) {
      for (const chunk of chunks) controller.enqueue(new TextEncoder().encode(chunk));
      controller.close();
    },
  });
  return { body } as Response;
};

it('hears each event once, however it arrives, and goes on when the sandbox has started again', async () => {
  jest.useFakeTimers();
  jest
    .spyOn(globalThis, 'fetch')
    .mockResolvedValueOnce(answerWith('data: {"first":', '1}\n\ndata: {}\n\nda'))
    .mockRejectedValueOnce(new TypeError('Network request failed'))
    .mockResolvedValueOnce(answerWith('data: {"last":1}\n\n'))
    .mockReturnValue(new Promise(() => {}));
  const tell = jest.fn();

  // Not awaited, because its loop never returns.
  void watchSandboxEvents('http://localhost:4010/events', tell);
  // Fetches start at 0, 1000, 2000 and 3000 ms; the last stays pending, so the loop rests there.
  await jest.advanceTimersByTimeAsync(5000);

  // The trailing 'da' is dropped, as its stream closed before a blank line ended the event.
  expect(tell.mock.calls.flat()).toEqual(['{"first":1}', '{}', '{"last":1}']);
});
