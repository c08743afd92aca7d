import { BackHandler } from 'react-native';
import { showAppErrorDialog } from '@/components/dialogs/showAppErrorDialog';
import { withLoader } from '@/components/loader/withLoader';
import { cardSelector } from '@/content/contentLists';
import { issuer } from '@/content/issuer';
import { alertTexts } from '@/content/tables/alertTexts';
import { commonTexts } from '@/content/tables/commonTexts';
import { BrandModel } from '@/core/brand/BrandModel';
import { applySelectedBrand, BrandRepository } from '@/core/brand/BrandRepository';
import { defaultBrandKey } from '@/core/brand/CurrentBrand';
import { loadUserProperties } from '@/core/brand/clientProperties';
import { ConnectivityChecker } from '@/core/network/ConnectivityChecker';
import { SessionService } from '@/core/session/SessionService';
import { SecureStorageService } from '@/core/storage/SecureStorageService';
import { BrandRoutes } from '@/navigation/destinations/BrandRoutes';
import { SignInRoutes } from '@/navigation/destinations/SignInRoutes';

/** Leads from the introduction to the cards. Whoever had one before keeps it. */
export async function addCards({ isNewUser }: { isNewUser: boolean }) {
  if (!isNewUser) BrandRepository.saveBrands(defaultSelection());
  const isOnline = await withLoader(async () => {
    const isConnected = await ConnectivityChecker.isConnected();
    if (isConnected) await SecureStorageService.wipeSecureStorage();
    return isConnected;
  });
  await BrandRoutes.goBrandSelection({ isOffline: !isOnline });
  if (!isOnline) showNoNetworkAlert();
}

function showNoNetworkAlert() {
  const leave = () => {
    BackHandler.exitApp();
    // iPhones close no app, and Android may keep it for later: then there is a way to try again.
    void BrandRoutes.goIntro();
  };
  showAppErrorDialog(commonTexts.networkException, {
    title: alertTexts.loginPageAlertDialogTitle,
    primaryLabel: commonTexts.dialogCloseCta,
    onPrimary: leave,
    onClose: leave,
  });
}

/** Goes on with the one card that there was before the app served many. */
export async function keepOneCard() {
  await withLoader(() => saveCards(defaultSelection()));
  await SignInRoutes.goSignIn();
}

/** The bank's own card, which was the only one before the app served many. */
function defaultSelection(): readonly BrandModel[] {
  const listed = cardSelector.value.brands.flatMap(brand => {
    const supportedCards = brand.supportedCards.map(card => ({ ...card, isSelected: card.cardId === defaultBrandKey }));
    return supportedCards.some(card => card.isSelected) ? { ...brand, supportedCards, isSelected: true } : [];
  });
  // Without the bank's list nobody may be kept from signing in.
  return listed.length > 0 ? listed : [builtIn];
}

const builtIn = BrandModel.decode({
  brandId: defaultBrandKey,
  accessibilityText: issuer.cardName,
  supportedCards: [
    { cardId: defaultBrandKey, cardName: issuer.cardName, accessibilityText: issuer.cardName, isSelected: true },
  ],
  isSelected: true,
});

/** Makes these brands the cardholder's, and forgets all that the phone knows of those that are no longer among them. */
export async function saveCards(brands: readonly BrandModel[]) {
  const removed = BrandRepository.savedBrands.filter(saved => !brands.some(({ brandId }) => brandId === saved.brandId));
  // First, so that nothing more is stored for a brand that is to go.
  applySelectedBrand(brands);
  // Before the new choice is saved: when the app is killed half-way, the next save still knows what is to go.
  await Promise.all(removed.map(({ brandId }) => SessionService.forgetBrand(brandId)));
  BrandRepository.saveBrands(brands);
  await Promise.all(brands.map(({ brandId }) => loadUserProperties(brandId)));
}
