import { controllerOf } from '@/core/scopes/useController';
import { startSandbox } from '../../../../sandbox/startSandbox';
import { SchedulePaymentRepository } from './scheduledPayments';

const sandbox = startSandbox();
const path = '/api/ac/v1/payments/scheduled';
const payment = { tranId: '610001' };
const unknown = expect.stringContaining('We don’t know yet whether your payment was deleted.');
const failure = expect.stringContaining("It's not you!");

it.each([
  { answer: 200, list: {}, told: undefined },
  { answer: 500, list: { body: [] }, told: undefined },
  { answer: 0, list: { body: [] }, told: undefined },
  { answer: 0, list: { body: [payment] }, told: unknown },
  { answer: 504, list: { body: [payment] }, told: unknown },
  { answer: 500, list: { status: 500 }, told: unknown },
  { answer: 500, list: { body: [payment] }, told: failure },
  { answer: 403, list: { body: [] }, told: failure },
])('after a $answer and the list $list a deleted payment is told as: $told', async ({ answer, list, told }) => {
  await sandbox.signIn('jane_roe');
  const scheduled = controllerOf(SchedulePaymentRepository);
  await scheduled.load();
  if (answer !== 200) {
    await sandbox.answer({ path: `${path}/610001`, method: 'DELETE', status: answer }, { path, ...list });
  }

  const deleted = await scheduled.deleteScheduledPayment('610001');

  expect(
    deleted.fold(
      ({ message }) => message,
      () => undefined,
    ),
  ).toEqual(told);
  expect(scheduled.isInDoubt).toBe(told === unknown);
  expect(scheduled.value?.length).toBe('status' in list ? undefined : told ? 1 : 0);
});
