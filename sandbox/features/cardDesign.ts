import type { SandboxCopy } from '../SandboxCopy';

/** Where cardholders choose a picture for their card. */
export function addCardDesign(bank: SandboxCopy) {
  bank.api.get('/card-image-personalization-link', c =>
    c.json({ cardImagePersonalizationLink: new URL('/web/card-design', c.req.url).href }),
  );
}
