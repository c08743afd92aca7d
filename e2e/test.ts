import { randomUUID } from 'node:crypto';
import { test as base, type Page, type Request } from '@playwright/test';
import type { PageContent } from '../sandbox/content/pageDocument';
import type { CannedAnswer, ReceivedRequest } from '../sandbox/SandboxCopy';

export { expect } from '@playwright/test';

/** Where the sandbox is: beside the exported app, or that of `npm start`. */
const sandboxUrl = process.env.SANDBOX_URL ?? 'http://localhost:4010';

/** A bank of this test's own, with fresh cardholders. */
export class Sandbox {
  readonly name = `test-${randomUUID()}`;
  readonly url = `${sandboxUrl}/~${this.name}`;

  /** Makes the next matching requests or native calls answer this way. */
  async answer(...answers: CannedAnswer[]) {
    await this.send('answers', answers);
  }

  /** Gives a page of the content service new words. */
  async changeContent(page: string, changes: PageContent) {
    await this.send('content', { page, ...changes });
  }

  /** Allows (1) or refuses (0) categories in the preference centre: C0003 is for analytics, C0002 for session replay. */
  async setConsent(choices: Record<string, number>) {
    await this.send('consent', choices);
  }

  /** What the bank received so far, the newest last; native calls have the path "/__sandbox/native/…". */
  async received(path?: string): Promise<ReceivedRequest[]> {
    const response = await fetch(this.address('requests'));
    const all: ReceivedRequest[] = await response.json();
    return path === undefined ? all : all.filter(request => request.path === path);
  }

  /** The native side tells the app something. */
  async sendNativeMessage(channel: string, ...args: unknown[]) {
    await this.send('native-events', { channel, args });
  }

  /** Follows the link that proves who somebody is; the bank then finds GREEN, YELLOW or RED. */
  async followStepUpLink(result: 'GREEN' | 'YELLOW' | 'RED') {
    await this.send('step-up', { result });
  }

  private async send(control: string, body: unknown) {
    const response = await fetch(this.address(control), { method: 'POST', body: JSON.stringify(body) });
    if (!response.ok) throw new Error(`The sandbox refused "${control}": ${await response.text()}`);
  }

  private address(control: string) {
    return `${this.url}/__sandbox/${control}`;
  }
}

/** Starts the app at an address, as a new process would; what it stored on the device is still there. */
export type OpenApp = (path?: string) => Promise<void>;

interface Fixtures {
  sandbox: Sandbox;
  openApp: OpenApp;
  page: Page;
}

const onTheirWay = new WeakMap<Page, Set<Request>>();

/**
 * Waits until the app asks for nothing more, before time leaps: that ends the time limit of every request. The app asks
 * in steps, so one quiet look is not enough. What a journey holds back must be let through first.
 */
export async function untilAnswered(page: Page, quietLooks = 10) {
  for (let quiet = 0; quiet < quietLooks; quiet = onTheirWay.get(page)!.size > 0 ? 0 : quiet + 1) {
    await page.waitForTimeout(20);
    // It may still be busy with an answer, after which it asks for more.
    await page.evaluate(() => undefined);
  }
}

export const test = base.extend<Fixtures>({
  sandbox: async ({}, use) => use(new Sandbox()),

  openApp: async ({ page, sandbox }, use) => {
    await use(async (path = '/') => {
      await page.goto(`${path}${path.includes('?') ? '&' : '?'}sandbox=${sandbox.name}`);
    });
  },

  page: async ({ page }, use) => {
    const errors: Error[] = [];
    page.on('pageerror', error => errors.push(error));
    const requests = new Set<Request>();
    onTheirWay.set(page, requests);
    // This one stays open for what the native side has to say.
    page.on('request', request => request.resourceType() === 'eventsource' || requests.add(request));
    page.on('requestfinished', request => requests.delete(request));
    page.on('requestfailed', request => requests.delete(request));
    await use(page);
    if (errors.length > 0) throw new AggregateError(errors, `Uncaught in the app: ${errors.join('; ')}`);
  },
});
