import { channelError, type NativeHost, NativeHostError } from './nativeHostTypes';
import { sandboxAddress } from './sandboxAddress';
import { watchSandboxEvents } from './watchSandboxEvents';

type Handler = (args: unknown[]) => unknown;

interface Reply {
  ok: boolean;
  answer: { result?: unknown; code: string; message: string };
}

interface Call {
  channel: string;
  args: unknown[];
}

const handlers = new Map<string, Set<Handler>>();
let isListening = false;

let waiting: Call[] = [];
let replies: Promise<(Reply | null)[]> = Promise.resolve([]);

/** The native side as the sandbox plays it, for browsers and development builds. */
export const sandboxNativeHost: NativeHost = {
  async call(channel, args) {
    const { ok, answer } = await callWithOthers({ channel, args })
      .then(reply => reply ?? callAlone({ channel, args }))
      .catch(() => {
        throw channelError(channel);
      });
    if (!ok) throw new NativeHostError(answer.code, answer.message);
    return answer.result;
  },
  listen(channel, handler) {
    openEvents();
    const listening = handlers.get(channel) ?? new Set();
    handlers.set(channel, listening.add(handler));
    return () => void listening.delete(handler);
  },
};

/**
 * On a phone a call costs next to nothing, and an opening page makes a hundred. So what comes while others are on their
 * way goes as one request, after them. Gives nothing for a call that has to be made alone.
 */
async function callWithOthers(call: Call): Promise<Reply | null> {
  const index = waiting.push(call) - 1;
  if (index === 0) replies = replies.then(sendWaiting, sendWaiting);
  return (await replies)[index];
}

async function sendWaiting(): Promise<(Reply | null)[]> {
  const calls = waiting;
  waiting = [];
  return (await post('', calls)).json();
}

async function callAlone({ channel, args }: Call): Promise<Reply> {
  const response = await post(`/${channel}`, args);
  return { ok: response.ok, answer: await response.json() };
}

async function post(path: string, body: unknown) {
  return fetch(`${sandboxAddress}/__sandbox/native${path}`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify(body),
  });
}

function openEvents() {
  if (isListening) return;
  isListening = true;
  void watchSandboxEvents(`${sandboxAddress}/__sandbox/native-events`, event => {
    const { channel, args } = JSON.parse(event);
    for (const handler of handlers.get(channel) ?? []) handler(args);
  });
}
