import { startSandbox } from '../../sandbox/startSandbox';
import { browserCipher } from './browserCipher';
import { nativeHost } from './nativeHost';

startSandbox();

const inPage = (channel: string, call: Record<string, string>) => browserCipher[channel](call);
const inSandbox = async (channel: string, call: Record<string, string>) =>
  String(await nativeHost.call(channel, [call]));

it.each([
  { from: 'a page', seal: inPage, to: 'the sandbox', open: inSandbox },
  { from: 'the sandbox', seal: inSandbox, to: 'a page', open: inPage },
])('opens in $to what $from has sealed, unless somebody has changed it', async ({ seal, open }) => {
  const key = await seal('encryption.generateKey', {});
  const encryptedData = await seal('encryption.encrypt', { key, data: 'tökén' });
  const [first, ...others] = encryptedData;
  const changed = (first === 'A' ? 'B' : 'A') + others.join('');

  expect(await open('encryption.decrypt', { key, encryptedData })).toBe('tökén');
  const refused = open('encryption.decrypt', { key, encryptedData: changed }).catch(() => 'refused');
  expect(await refused).toBe('refused');
});
