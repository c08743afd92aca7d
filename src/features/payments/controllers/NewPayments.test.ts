import { controllerOf } from '@/core/scopes/useController';
import { ScheduledPayment, SchedulePaymentRepository } from '../data/scheduledPayments';
import { NewPayments } from './NewPayments';

it('speaks of a new payment until that is paid or cancelled', () => {
  const payment = ScheduledPayment.decode({ tranId: '7', tranStatus: 'Scheduled' });
  const repository = controllerOf(SchedulePaymentRepository);
  const payments = new NewPayments();
  repository.show([payment]);
  expect(payments.hasAny).toBe(false);

  payments.addPayment('7');
  expect(payments.hasAny).toBe(true);
  repository.show([{ ...payment, tranId: '8' }]);
  expect(payments.hasAny).toBe(false);
});
