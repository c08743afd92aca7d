import { waitFor } from '@testing-library/react-native';
import { startSandbox } from '../../sandbox/startSandbox';
import { ConsentStore } from './consent/ConsentStore';
import { ExperienceAnalyticsService } from './ExperienceAnalyticsService';

const sandbox = startSandbox();
const consents = async () => (await sandbox.received('/__sandbox/native/replay.setConsent')).map(({ body }) => body);

it('records only what is masked, and only while the cardholder allows it', async () => {
  ConsentStore.add('performance');
  await sandbox.answer({
    path: '/__sandbox/native/replay.setMasking',
    status: 500,
    body: { message: 'no mask' },
    times: 1,
  });
  await expect(ExperienceAnalyticsService.start()).rejects.toThrow('no mask');
  expect(await consents()).toEqual([]);

  await ExperienceAnalyticsService.start();
  await waitFor(async () => expect(await consents()).toEqual([['analyticsAndRecording']]));

  ConsentStore.remove('performance');
  await waitFor(async () => expect(await consents()).toEqual([['analyticsAndRecording'], ['none']]));
});
