import { OverlayRegistry } from '@/components/overlays/OverlayRegistry';
import { ApiUrlBuilder } from '@/core/network/ApiUrlBuilder';
import { startSandbox } from '../../../../sandbox/startSandbox';
import { openLink } from './openDocument';

const sandbox = startSandbox();
const follow = jest.fn();
const names = () => OverlayRegistry.entries.map(({ name }) => name);

beforeEach(() => {
  follow.mockClear();
  OverlayRegistry.removeAtPageChange();
  return sandbox.signIn();
});

it('shows a document to which a message links, and leaves all other links to the app', async () => {
  await openLink(ApiUrlBuilder.apiUri('/gallery/letter'), follow);
  expect(names()).toEqual(['SMC-View Attachment Dialog']);
  expect(follow).not.toHaveBeenCalled();

  await sandbox.answer({ path: '/sale', body: '<html>Sale</html>' });
  for (const href of ['tel:1-800-555-0142', '/FAQs.html', 'https://harborhome.example/sale']) {
    await openLink(href, follow);
    expect(follow).toHaveBeenLastCalledWith(href);
  }
});

it.each(['https://evil.example', 'http://harborhome.example'])(
  'shows nothing of %s as if the bank had sent it',
  async host => {
    await openLink(`${host}/api/ac/v1/gallery/letter`, follow);

    expect(await sandbox.received('/api/ac/v1/gallery/letter')).toEqual([]);
    expect([names(), follow.mock.calls.length]).toEqual([[], 1]);
  },
);

it.each([
  ['another server', 'https://harborhome.example/letter'],
  ['other parts of the bank', ApiUrlBuilder.apiUri('/../%2e%2e/../letter')],
])('does not tell %s who is asking', async (_place, href) => {
  await openLink(href, follow);

  const [{ headers }] = await sandbox.received('/letter');
  expect(headers).not.toHaveProperty('authorization');
  expect(headers).not.toHaveProperty('x-d-token');
});
