import type { SandboxCopy } from '../SandboxCopy';

/** Where cardholders choose a picture for their card. */
export function addCardDesign(bank: SandboxCopy) {
  bank.http.get(
    '/api/ac/v1/card-image-personalization-link',
    bank.signedIn(c => c.json({ cardImagePersonalizationLink: 'https://carddesign.example/gallery?order=4417' })),
  );
}
