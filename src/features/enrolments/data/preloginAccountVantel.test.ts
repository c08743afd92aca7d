import { LocalStorageService } from '@/core/storage/LocalStorageService';
import { AccountVantelEligibility, offeredType } from './preloginAccountVantel';

it.each([
  [true, ['HARD', 'PRO'], 'hard'],
  [true, ['NONE'], 'none'],
  [true, ['GOLD'], 'pro'],
  [true, undefined, 'pro'],
  [false, ['PRO'], 'none'],
])('offers somebody who may have it (%s) of %j: %s', (accountVantelEligible, accountVantelType, offered) => {
  LocalStorageService.saveClientProperties({ accountVantelType: ['PRO'] });
  expect(offeredType(AccountVantelEligibility.decode({ accountVantelEligible, accountVantelType }))).toBe(offered);
});
