import * as dialogs from '@/components/dialogs/showAppErrorDialog';
import { SharedDataRepository } from '@/core/account/SharedDataRepository';
import { controllerOf } from '@/core/scopes/useController';
import { router } from '@/navigation/Router';
import { startSandbox } from '../../../../sandbox/startSandbox';
import { followCreditLimitLink, openCreditLimitIncrease } from './openCreditLimitIncrease';

const sandbox = startSandbox();
const tell = jest.spyOn(dialogs, 'showAppErrorDialog').mockReturnValue();
const openPage = jest.spyOn(router, 'push').mockResolvedValue(undefined);

const joint = { path: '/api/ac/v1/account/shared-data', body: { accountSettings: { isJointCustomer: true } } };
const requested = { path: '/api/ac/v1/account/summary', body: { credit: { cliRequested: true } } };
const ineligible = { path: '/api/ac/v1/profile', body: { creditLimitEligibilityIndicator: 'N' } };

beforeEach(async () => {
  jest.clearAllMocks();
  await sandbox.signIn('jane_roe');
});

it.each([
  { who: 'most people', open: openCreditLimitIncrease, answers: [], told: undefined },
  { who: 'joint customers', open: openCreditLimitIncrease, answers: [joint], told: 'Please call Customer Care' },
  { who: 'joint customers from a link', open: followCreditLimitLink, answers: [joint], told: undefined },
  {
    who: 'those with a request',
    open: followCreditLimitLink,
    answers: [requested],
    told: 'Request Credit Limit Increase',
  },
  {
    who: 'those who may not ask',
    open: openCreditLimitIncrease,
    answers: [ineligible],
    told: 'Request Credit Limit Increase',
  },
])('$who: $told', async ({ open, answers, told }) => {
  for (const answer of answers) await sandbox.answer({ ...answer, times: 1 });
  await controllerOf(SharedDataRepository).load();
  await open();

  expect(tell.mock.calls.map(([, options]) => options?.title)).toEqual(told ? [told] : []);
  expect(openPage).toHaveBeenCalledTimes(told ? 0 : 1);
});
