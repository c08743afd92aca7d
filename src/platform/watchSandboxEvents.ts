import { wait } from '@/core/util/wait';

/**
 * Hears everything that the sandbox says at this address, also after it has started again. By hand, because React
 * Native has no EventSource.
 */
export async function watchSandboxEvents(address: string, tell: (event: string) => void) {
  while (true) {
    await readEvents(address, tell).catch(() => undefined);
    await wait(1000);
  }
}

async function readEvents(address: string, tell: (event: string) => void) {
  const reader = (await fetch(address)).body!.getReader();
  const decoder = new TextDecoder();
  let unread = '';
  while (true) {
    const { done, value } = await reader.read();
    if (done) return;
    const events = (unread + decoder.decode(value, { stream: true })).split('\n\n');
    unread = events.pop()!;
    for (const event of events) tell(event.replace('data: ', ''));
  }
}
