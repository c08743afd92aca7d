import { router } from '../Router';

export const AccountVantelRoutes = {
  pushAccountVantelPro: () => router.push('/settings/account-vantel-pro'),
};
