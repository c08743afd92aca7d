import { waitFor } from '@testing-library/react-native';
import { startSandbox } from '../../sandbox/startSandbox';
import { PerformanceMonitor } from './PerformanceMonitor';

const sandbox = startSandbox();

it('stops the clock also when the work fails, and passes the failure on', async () => {
  const work = PerformanceMonitor.timeAction('Edit Name', async () => {
    throw new Error('no signal');
  });

  await expect(work).rejects.toThrow('no signal');
  await waitFor(async () => {
    expect(await sandbox.received('/__sandbox/native/monitoring.leaveAction')).toHaveLength(1);
  });
});

it('lets the work go on without monitoring', async () => {
  await sandbox.answer({ path: '/__sandbox/native/monitoring.enterAction', status: 0 });

  expect(await PerformanceMonitor.timeAction('Edit Name', async () => 'done')).toBe('done');
});
