import {
  type AdditionalCardActivationArgs,
  CardActivationRoutes,
} from '@/navigation/destinations/CardActivationRoutes';
import { DashboardShellRoutes } from '@/navigation/destinations/DashboardShellRoutes';
import { FindMyAccountRoutes } from '@/navigation/destinations/FindMyAccountRoutes';
import { SettingsRoutes } from '@/navigation/destinations/SettingsRoutes';
import { SignInRoutes } from '@/navigation/destinations/SignInRoutes';
import { router } from '@/navigation/Router';
import {
  activateAnotherTexts,
  cardActivatedTexts,
  publicActivationTexts,
  settingsActivationTexts,
} from '../texts/activationTexts';

/** Cards are activated before sign-in and in the settings, with words and ways of their own. */
export interface ActivationPlace {
  loggedIn: boolean;
  texts: typeof publicActivationTexts;
  /** For the feedback survey. */
  successScreen: string;
  showBuyerCards(args: AdditionalCardActivationArgs): unknown;
  /** Back to where the activation was opened. */
  leave(): unknown;
  /** The main way on when a card is active. */
  wayOn(hasOnlineAccess: boolean): { label: string; spoken?: string; go(): unknown };
  /** The other one, while cards of buyers wait. */
  anotherCard(): { label: string; spoken: string };
}

export const beforeSignIn: ActivationPlace = {
  loggedIn: false,
  texts: publicActivationTexts,
  successScreen: 'cardActivatedAction',
  showBuyerCards: CardActivationRoutes.replaceWithAdditionalCardActivation,
  leave: SignInRoutes.goSignIn,
  wayOn: hasOnlineAccess =>
    hasOnlineAccess
      ? { label: cardActivatedTexts.logIn, go: SignInRoutes.goSignIn }
      : {
          label: cardActivatedTexts.signUp,
          spoken: cardActivatedTexts.signUpSpoken,
          go: FindMyAccountRoutes.goFindMyAccount,
        },
  anotherCard: () => ({ label: activateAnotherTexts.public, spoken: activateAnotherTexts.publicSpoken }),
};

export const inSettings: ActivationPlace = {
  loggedIn: true,
  texts: settingsActivationTexts,
  successScreen: 'cardActivatedASAction',
  showBuyerCards: SettingsRoutes.replaceWithAdditionalCardActivation,
  leave: () => router.pop(),
  wayOn: () => ({
    label: cardActivatedTexts.backToSettings,
    spoken: cardActivatedTexts.backToSettingsAccessibility,
    go: DashboardShellRoutes.goSettings,
  }),
  anotherCard: () => ({ label: activateAnotherTexts.settings, spoken: activateAnotherTexts.settingsSpoken }),
};
