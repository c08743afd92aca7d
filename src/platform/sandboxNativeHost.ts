import { channelError, type NativeHost, NativeHostError } from './nativeHostTypes';
import { sandboxAddress } from './sandboxAddress';
import { watchSandboxEvents } from './watchSandboxEvents';

type Handler = (args: unknown[]) => unknown;

const handlers = new Map<string, Set<Handler>>();
let isListening = false;

/** The native side as the sandbox plays it, for browsers and development builds. */
export const sandboxNativeHost: NativeHost = {
  async call(channel, args) {
    const response = await fetch(`${sandboxAddress}/__sandbox/native/${channel}`, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify(args),
    }).catch(() => {
      throw channelError(channel);
    });
    const answer = await response.json();
    if (!response.ok) throw new NativeHostError(answer.code, answer.message);
    return answer.result;
  },
  listen(channel, handler) {
    openEvents();
    const listening = handlers.get(channel) ?? new Set();
    handlers.set(channel, listening.add(handler));
    return () => void listening.delete(handler);
  },
};

function openEvents() {
  if (isListening) return;
  isListening = true;
  void watchSandboxEvents(`${sandboxAddress}/__sandbox/native-events`, event => {
    const { channel, args } = JSON.parse(event);
    for (const handler of handlers.get(channel) ?? []) handler(args);
  });
}
