import { execFileSync } from 'node:child_process';
import { installHttpClient } from './withHttpClient';

it('sends the requests of the installed Expo through a client that repeats no payment', () => {
  const template = require.resolve('expo/template.tgz');
  const path = 'package/android/app/src/main/java/com/helloworld/MainApplication.kt';
  const mainApplication = execFileSync('tar', ['-xzOf', template, path], { encoding: 'utf8' });

  const changed = installHttpClient(mainApplication);

  expect(changed).toMatch(/^ {4}HttpClient\.install\(\)\n {4}loadReactNative\(this\)$/m);
  expect(installHttpClient(changed)).toBe(changed);
});

it('builds no app that would send payments twice', () => {
  expect(() => installHttpClient('class MainApplication')).toThrow('does not find this in MainApplication.kt');
});
