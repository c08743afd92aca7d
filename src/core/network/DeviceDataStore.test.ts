import { startSandbox } from '../../../sandbox/startSandbox';
import { addEventData, fetchDevicePayload } from './DeviceDataStore';

const sandbox = startSandbox();
const answerWith = (result: unknown) =>
  sandbox.answer({ path: '/__sandbox/native/native.sentiqPayload', body: { result } });

it('sends the device data of the last start that had any', async () => {
  expect(addEventData({ amount: 5 })).toEqual({ amount: 5, eventData: { jsc: 'null', hdim: '' } });

  await answerWith({ hasCompleted: true, data: 'abc' });
  await fetchDevicePayload();
  expect(addEventData({}).eventData).toEqual({ jsc: 'abc', hdim: '' });

  await answerWith(null);
  await fetchDevicePayload();
  expect(addEventData({}).eventData).toEqual({ jsc: 'abc', hdim: '' });
});

it.each([
  ['Unable to get payload data', { body: { result: null } }],
  ['Sentiq Payload is Empty', { body: { result: { hasCompleted: true, data: '' } } }],
  ['Sentiq methodChannel Failed', { status: 500, body: { code: 'no-sensor', message: 'None' } }],
])('reports "%s" and lets the app start', async (reason, answer) => {
  await sandbox.answer({ path: '/__sandbox/native/native.sentiqPayload', ...answer });

  await fetchDevicePayload();

  const [report] = await sandbox.received('/__sandbox/native/crash.recordError');
  expect(report.body).toMatchObject([{ reason }]);
});
