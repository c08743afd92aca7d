import type { Context } from 'hono';
import type { Cardholder } from '../cardholders';
import type { SandboxCopy } from '../SandboxCopy';

/** Nobody gets the text message, so its link counts as followed after a while: longer than journeys wait for a page. */
const patienceMs = 20_000;

/**
 * The check of who is asking, by a link in a text message. `POST /__sandbox/step-up` with `{ "result": "GREEN" }`
 * follows the link at once; with "RED" the bank refuses what was asked for, and without a result the link says nothing.
 */
export function addStepUp(bank: SandboxCopy) {
  const sentAt = new Map<Cardholder, number>();
  const results = new Map<Cardholder, string>();
  const followLink = (cardholder: Cardholder, result: string) => {
    sentAt.delete(cardholder);
    results.set(cardholder, result);
    // From now on the bank knows them.
    if (result === 'GREEN' || result === 'YELLOW') cardholder.needsProof = false;
  };

  bank.api.get('/security/stepup/sms-delivery', (c, cardholder) => {
    sentAt.set(cardholder, Date.now());
    results.delete(cardholder);
    return c.json({});
  });

  bank.api.get('/security/stepup/results', (c, cardholder) => {
    if (Date.now() - (sentAt.get(cardholder) ?? Infinity) > patienceMs) followLink(cardholder, 'GREEN');
    const result = results.get(cardholder);
    return c.json(result === undefined ? { status: 'SMSINITIATED' } : { status: 'COMPLETED', result });
  });

  bank.http.post('/__sandbox/step-up', async c => {
    const { result = '' } = await c.req.json();
    for (const cardholder of sentAt.keys()) followLink(cardholder, result);
    const message = { channel: 'DeeplinkApi.dataFromLink', args: ['tesselmobile://verifystepup'] };
    for (const listener of bank.listeners) listener(message);
    return c.json({});
  });
}

/**
 * The bank's question who is asking, for those who have not shown it yet:
 *
 *     return askForProof(c, cardholder) ?? c.json(replaceCard(cardholder));
 */
export function askForProof(c: Context, { needsProof, phone }: Cardholder): Response | undefined {
  if (!needsProof) return undefined;
  return c.json({ meta: { code: '26001', mobilePhoneLast4: phone.slice(-4) } }, 401);
}
