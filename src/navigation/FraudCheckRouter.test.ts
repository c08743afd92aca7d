import { AlertBannerManager } from '@/components/alerts/AlertBannerManager';
import { StepUpRequiredFailure } from '@/core/network/ApiFailure';
import { left, right } from '@/core/result/Either';
import { controllerOf } from '@/core/scopes/useController';
import { session } from '@/core/session/Session';
import { FraudCheckRoutes } from './destinations/FraudCheckRoutes';
import { FraudCheckRouter } from './FraudCheckRouter';

const names = { triggerAction: 'Activate Primary Card', screenName: 'Card Activation' };
const question = left(new StepUpRequiredFailure('', '26001', 401, { mobilePhoneLastFour: '1234' }));

afterEach(() => session.end());

it('asks anew when the bank does, and then sends no more than once', async () => {
  session.open();
  const pushVerifyIdentity = jest.spyOn(FraudCheckRoutes, 'pushVerifyIdentity').mockResolvedValue('yellow');
  const request = jest.fn().mockResolvedValueOnce(question).mockResolvedValueOnce(question).mockResolvedValue(right(1));

  expect(await FraudCheckRouter.send(request, names)).toEqual(right(1));
  expect(pushVerifyIdentity).toHaveBeenCalledTimes(2);
  expect(request).toHaveBeenCalledTimes(3);
});

it('tells people without an open account whom to call, for no link can be sent to them, until the next try', async () => {
  const request = jest.fn().mockResolvedValueOnce(question).mockResolvedValue(right(1));

  expect(await FraudCheckRouter.send(request, names)).toBeUndefined();
  expect(request).toHaveBeenCalledTimes(1);
  expect(controllerOf(AlertBannerManager).alerts).toMatchObject([
    { alertTitle: 'We were unable to complete this action.' },
  ]);

  await FraudCheckRouter.send(request, names);
  expect(controllerOf(AlertBannerManager).alerts).toEqual([]);
});
