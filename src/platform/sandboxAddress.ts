import { buildSettings } from './buildSettings';

/** The copy of the sandbox that this page talks to: `?sandbox=NAME`, so that tests run side by side. */
export const sandboxName = nameInPageAddress();

export const sandboxAddress = buildSettings.sandboxUrl + (sandboxName ? `/~${sandboxName}` : '');

function nameInPageAddress(): string {
  const query = typeof window === 'undefined' ? undefined : window.location?.search;
  const name = new URLSearchParams(query ?? '').get('sandbox') ?? '';
  return /^[\w-]+$/.test(name) ? name : '';
}
