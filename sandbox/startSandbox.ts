import { session } from '@/core/session/Session';
import { SecureStorageService } from '@/core/storage/SecureStorageService';
import type { PageContent } from './content/pageDocument';
import type { CannedAnswer, ReceivedRequest } from './SandboxCopy';
import { createSandbox } from './sandbox';

const address = 'http://localhost:4010/__sandbox';

/** Lets a test file's requests, native calls included, reach a sandbox of its own; it starts afresh with each test. */
export function startSandbox() {
  const unknownRequests = new Set<string>();
  const sandbox = createSandbox(refusal => refusal.endsWith('404 Not Found') && unknownRequests.add(refusal));
  const request = async (path: string, init?: RequestInit) => sandbox.request(`${address}${path}`, init);
  const post = async (path: string, body: unknown) => {
    const answer = await request(path, { method: 'POST', body: JSON.stringify(body) });
    if (!answer.ok) throw new Error(`The sandbox refused "${path}": ${await answer.text()}`);
    return answer;
  };

  let unanswered = 0;

  beforeEach(async () => {
    globalThis.fetch = async (input, init) => {
      unanswered += 1;
      try {
        return await respectAbort(sandbox.request(input as string, init), init?.signal);
      } finally {
        unanswered -= 1;
      }
    };
    await post('/reset', {});
    unknownRequests.clear();
  });

  // What was left unclear would be asked for on and on.
  afterEach(() => session.end());

  // Jest fails when something goes on after a file's last test and needs a module. The app asks in steps.
  afterAll(async () => {
    // A test that fails leaves its clock behind.
    jest.useRealTimers();
    const end = Date.now() + 10_000;
    for (let quiet = 0; quiet < 5 && Date.now() < end; quiet = unanswered > 0 ? 0 : quiet + 1) {
      await new Promise(resolve => setTimeout(resolve, 10));
    }
  });

  return {
    /** Requests are a cardholder's from here on; there is no need to go through the sign-in page. */
    async signIn(userName = 'jane_roe') {
      const tokens = await (await post('/tokens', { userName })).json();
      await SecureStorageService.saveTokens({ tokens });
    },
    /** The access token and the refresh token that the phone keeps; null where there is none. */
    storedTokens: async () => [
      await SecureStorageService.getAccessToken(),
      await SecureStorageService.getRefreshToken(),
    ],
    /** What it was asked for in this test at addresses that it does not have. */
    unknownRequests: () => [...unknownRequests],
    /** Makes the next matching requests or native calls answer this way. */
    answer: (...answers: CannedAnswer[]) => post('/answers', answers),
    /** Gives a page of the content service new words. */
    changeContent: (page: string, changes: PageContent) => post('/content', { page, ...changes }),
    /** Allows (1) or refuses (0) the consent SDK's categories, such as `{ C0003: 0 }`. */
    setConsent: (choices: Record<string, number>) => post('/consent', choices),
    /** What the bank received, the newest last; native calls have the path "/__sandbox/native/…". */
    async received(path?: string): Promise<ReceivedRequest[]> {
      const all: ReceivedRequest[] = await (await request('/requests')).json();
      return path === undefined ? all : all.filter(entry => entry.path === path);
    },
  };
}

async function respectAbort(answer: Response | Promise<Response>, signal?: AbortSignal | null): Promise<Response> {
  return Promise.race([
    answer,
    new Promise<never>((_resolve, reject) => {
      signal?.addEventListener('abort', () => reject(new DOMException('Aborted', 'AbortError')));
    }),
  ]);
}
