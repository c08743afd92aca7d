import { waitFor } from '@testing-library/react-native';
import { ConsentStore } from '@/analytics/consent/ConsentStore';
import { startWithEmptyPages } from '@/navigation/startWithEmptyPages';
import { startSandbox } from '../../sandbox/startSandbox';
import { startAnalytics } from './startAnalytics';

const sandbox = startSandbox();

/** What the recorder was told, in that order. */
async function told() {
  const received = (await sandbox.received()).filter(({ path }) => /replay\.(setConsent|reportScreen)/.test(path));
  return received.map(({ body }) => String(body));
}

it('records only what is masked, with the page known, and while the cardholder allows it', async () => {
  await startWithEmptyPages('/settings/card-design');
  ConsentStore.add('performance');
  const masking = '/__sandbox/native/replay.setMasking';
  await sandbox.answer({ path: masking, status: 500, body: { message: 'no mask' }, times: 1 });
  await startAnalytics();
  expect(await told()).toEqual([]);

  await startAnalytics();
  await waitFor(async () => expect(await told()).toEqual(['/settings/card-design', 'analyticsAndRecording']));

  ConsentStore.remove('performance');
  await waitFor(async () => expect((await told()).at(-1)).toBe('none'));
});
