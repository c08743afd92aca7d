import { router } from '../Router';

const path = '/settings/credit-limit-increase';

export const CreditLimitIncreaseRoutes = {
  pushRequest: () => router.push(path),
  /** Takes the place of the form, which must not be sent again. */
  replaceWithPending: () => router.replace(`${path}/credit-limit-increase-pending`),
};
