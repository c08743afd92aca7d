import { router } from '../Router';

export const CreditLimitIncreaseRoutes = {
  goToRequest: () => router.go('/settings/credit-limit-increase'),
  goToPending: () => router.go('/settings/credit-limit-increase/credit-limit-increase-pending'),
};
