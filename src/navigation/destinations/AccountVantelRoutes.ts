import { router } from '../Router';

export interface AccountVantelRouteArgs {
  openedFromLink: boolean;
  fromHomeTile?: boolean;
}

const path = '/settings/account-vantel-pro';

export const AccountVantelRoutes = {
  goAccountVantelPro: (args: AccountVantelRouteArgs) => router.go(path, args),
  pushAccountVantelPro: (args: AccountVantelRouteArgs) => router.push(path, args),
};
