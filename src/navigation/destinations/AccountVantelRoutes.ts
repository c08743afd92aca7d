import { router } from '../Router';

export interface AccountVantelRouteArgs {
  openedFromLink: boolean;
  fromHomeTile?: boolean;
}

export const AccountVantelRoutes = {
  goAccountVantelPro: (args: AccountVantelRouteArgs) => router.go('/settings/account-vantel-pro', args),
};
