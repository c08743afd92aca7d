/** Where the sandbox is; "/" stands for the address that the page came from. */
const setting = process.env.EXPO_PUBLIC_SANDBOX_URL || 'http://localhost:4010';
const sandboxUrl = setting === '/' ? window.location.origin : setting;

export const sandboxAddress = sandboxUrl + chosenCopy();

/** `?sandbox=NAME` in the page's address chooses a copy of the sandbox, so that tests run side by side. */
function chosenCopy(): string {
  const query = typeof window === 'undefined' ? undefined : window.location?.search;
  const name = new URLSearchParams(query ?? '').get('sandbox') ?? '';
  return /^[\w.-]+$/.test(name) ? `/~${name}` : '';
}
