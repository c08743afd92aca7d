/** Where the sandbox is; "/" stands for the address that the page came from. */
const setting = process.env.EXPO_PUBLIC_SANDBOX_URL || 'http://localhost:4010';
const sandboxUrl = setting === '/' ? window.location.origin : setting;

/** The copy of the sandbox that this page talks to: `?sandbox=NAME`, so that tests run side by side. */
export const sandboxName = nameInPageAddress();

export const sandboxAddress = sandboxUrl + (sandboxName ? `/~${sandboxName}` : '');

function nameInPageAddress(): string {
  const query = typeof window === 'undefined' ? undefined : window.location?.search;
  const name = new URLSearchParams(query ?? '').get('sandbox') ?? '';
  return /^[\w.-]+$/.test(name) ? name : '';
}
