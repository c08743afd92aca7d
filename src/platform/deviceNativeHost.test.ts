import { readdirSync, readFileSync } from 'node:fs';
import { deviceNativeHost } from './deviceNativeHost';
import { NativeHostError } from './nativeHostTypes';

jest.mock('expo', () => ({
  requireOptionalNativeModule: () => ({
    call: async () => Promise.reject(Object.assign(new Error('The code has expired'), { code: 'EXPIRED' })),
  }),
}));

it('tells the failure of a native service from other errors', async () => {
  const call = deviceNativeHost.call('OktaServiceApi.verify', ['123456']);

  await expect(call).rejects.toEqual(new NativeHostError('EXPIRED', 'The code has expired'));
  await expect(call).rejects.toBeInstanceOf(NativeHostError);
});

it('is described for those who write the native side', () => {
  // What only browsers ask the sandbox for is nothing to write.
  const files = readdirSync(__dirname).filter(name => !/\.(test|web)\./.test(name));
  const code = [...files.map(name => `${__dirname}/${name}`), `${__dirname}/../core/crash/CrashLog.ts`]
    .map(path => readFileSync(path, 'utf8'))
    .join('\n');
  const called = [...code.matchAll(/(?:call|listen|callForText|send)\('(\w+\.\w+)'/g)].map(([, channel]) => channel);
  const identity = [...code.matchAll(/ask\('(\w+)'/g)].map(([, method]) => `OktaServiceApi.${method}`);
  const document = readFileSync(`${__dirname}/../../docs/native-host.md`, 'utf8');
  const described = [...document.matchAll(/^\| `(\w+\.\w+)`/gm)].map(([, channel]) => channel);

  expect(described.sort()).toEqual([...new Set([...called, ...identity])].sort());
});
