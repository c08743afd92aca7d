import { allPages } from '../PageTree';
import { router } from '../Router';

export interface ReplaceCardTrackArgs {
  mdsAccountId: number;
}

const path = '/settings/replace-card';
const mainPath = `${path}/replace-card-main`;
const entryPaths = [mainPath, `${path}/multi-tracker`, `${path}/track-details`];

export const ReplaceCardRoutes = {
  /** Opens the page that fits the card's state; the first one when the path names none of them. */
  openByPath: (entryPath: string) => router.push(entryPaths.includes(entryPath) ? entryPath : mainPath),
  /** A new card is being ordered, also while another page lies above that. */
  isReplacing: () => allPages(router.tree).some(({ route }) => route.path === mainPath),
  pushConfirmation: () => router.push(`${mainPath}/confirmation`),
  goToSuccess: () => router.go(`${path}/success`),
  goToTrackDetails: (args: ReplaceCardTrackArgs) => router.push(`${path}/track-details`, args),
};
