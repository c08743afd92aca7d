import { AccountSettings } from '@/core/models/AccountSettings';
import { obstacleOf } from './openAddBuyer';

it.each([
  [{ addAuthBuyerAllowed: true }, undefined],
  [{ addAuthBuyerAllowed: true, isZeroCreditLimit: true }, 'notEligible'],
  [{ addAuthBuyerAllowed: true, getAutoPayCancelledReason: 'Drg' }, 'notEligible'],
  [{ accountOpenedToday: true, addAuthBuyerAllowedMsg: 8221, addressChangeTooNew: true }, 'tooNew'],
  [{ addAuthBuyerAllowedMsg: 8221, addressChangeTooNew: true }, 'addressChanged'],
  [{ addAuthBuyerAllowedMsg: 8221 }, 'notEligible'],
])('knows what keeps an account with %j from having another buyer: %s', (settings, obstacle) => {
  expect(obstacleOf(AccountSettings.decode(settings))).toBe(obstacle);
});
