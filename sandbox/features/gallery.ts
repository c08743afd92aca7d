import type { SandboxCopy } from '../SandboxCopy';

/** Takes the sample form of the component gallery. */
export function addGallery(bank: SandboxCopy) {
  bank.http.post(
    '/api/ac/v1/gallery/address',
    bank.signedIn(async c => {
      await new Promise(resolve => setTimeout(resolve, 1500));
      return c.json({});
    }),
  );
}
