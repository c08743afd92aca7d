import type { SandboxCopy } from '../SandboxCopy';

/** Where cardholders choose a picture for their card. */
export function addCardDesign(bank: SandboxCopy) {
  bank.api.get('/card-image-personalization-link', c =>
    c.json({ cardImagePersonalizationLink: 'https://carddesign.example/gallery?order=4417' }),
  );
}
