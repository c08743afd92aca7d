import { makeAutoObservable, runInAction } from 'mobx';
import { AdobeAnalyticsServices } from '@/analytics/AdobeAnalyticsServices';
import { showAlertCard } from '@/components/dialogs/showAlertCard';
import { showAppErrorDialog } from '@/components/dialogs/showAppErrorDialog';
import { withLoader } from '@/components/loader/withLoader';
import { cardSelector } from '@/content/contentLists';
import { commonTexts } from '@/content/tables/commonTexts';
import { type BrandModel, defaultBrandConfigs, type SupportedCardModel } from '@/core/brand/BrandModel';
import { BrandRepository } from '@/core/brand/BrandRepository';
import { fetchBrandConfig } from '@/core/brand/clientProperties';
import { LocalStorageService } from '@/core/storage/LocalStorageService';
import { SignInRoutes } from '@/navigation/destinations/SignInRoutes';
import { router } from '@/navigation/Router';
import { searchTexts, selectionTexts } from '../texts/brandTexts';
import { saveCards } from './addCards';
import { listBrands } from './listBrands';

/** Which cards are ticked on the selection page. They count from the moment when they are saved. */
export class BrandSelectionController {
  /** What has changed since the page was opened. */
  private readonly changes = new Map<string, boolean>();
  private readonly savedBrands = BrandRepository.selectedBrands;
  isLoading = false;

  constructor() {
    makeAutoObservable<this, 'savedBrands'>(this, { savedBrands: false }, { autoBind: true });
  }

  /** Follows the bank's lists, which may arrive while the page is open. */
  get brands(): readonly BrandModel[] {
    return listBrands(cardSelector.value.brands, this.savedBrands);
  }

  /** The bank has yet to say which cards there are, and which of them this app may serve. */
  get isListMissing(): boolean {
    return cardSelector.value.brands.length === 0 || !isAvailabilityKnown();
  }

  async loadMissingLists() {
    if (!this.isListMissing) return;
    this.isLoading = true;
    await Promise.all([
      cardSelector.value.brands.length === 0 && cardSelector.fetch(),
      isAvailabilityKnown() || fetchBrandConfig(),
    ]);
    runInAction(() => {
      this.isLoading = false;
    });
    if (this.isListMissing && router.location.startsWith('/brand-selection')) {
      const { circuitBreakerDialogTitle: title, circuitBreakerDialogDesc } = commonTexts;
      showAppErrorDialog(circuitBreakerDialogDesc, { title });
    }
  }

  async save() {
    if (this.selectedBrands.length === 0) {
      AdobeAnalyticsServices.adobeTrackAction('Brand Selection Page', 'No Card Selected Error Modal');
      return void showNoCardSelected();
    }
    await withLoader(() => saveCards(this.selectedBrands));
    await SignInRoutes.goSignIn();
  }

  isCardSelected(brand: BrandModel, card: SupportedCardModel): boolean {
    return this.changes.get(keyOf(brand, card)) ?? card.isSelected;
  }

  isBrandSelected(brand: BrandModel): boolean {
    return brand.supportedCards.some(card => this.isCardSelected(brand, card));
  }

  /** The brands with at least one selected card, as they are saved. */
  get selectedBrands(): readonly BrandModel[] {
    return this.brands.filter(this.isBrandSelected).map(brand => ({
      ...brand,
      isSelected: true,
      supportedCards: brand.supportedCards.map(card => ({ ...card, isSelected: this.isCardSelected(brand, card) })),
    }));
  }

  get selectedCards(): readonly SupportedCardModel[] {
    return this.selectedBrands.flatMap(brand => brand.supportedCards.filter(card => card.isSelected));
  }

  toggleCard(brand: BrandModel, card: SupportedCardModel) {
    this.changes.set(keyOf(brand, card), !this.isCardSelected(brand, card));
  }

  /** Cards outside of the list are known by their name alone. */
  hasCardNamed(name: string): boolean {
    return this.brands.some(brand => brand.supportedCards.some(card => card.cardName === name));
  }

  isSelectedByName(name: string): boolean {
    return this.selectedCards.some(card => card.cardName === name);
  }

  selectByName(name: string, isSelected: boolean) {
    for (const brand of this.brands) {
      const card = brand.supportedCards.find(({ cardName }) => cardName === name);
      if (card) this.changes.set(keyOf(brand, card), isSelected);
    }
  }
}

const isAvailabilityKnown = () => LocalStorageService.brandConfigs !== defaultBrandConfigs;

const keyOf = (brand: BrandModel, card: SupportedCardModel) => `${brand.brandId}\n${card.cardId || card.cardName}`;

/** Nothing can be saved yet. */
const showNoCardSelected = () =>
  showAlertCard(
    {
      backdrop: 'notice',
      title: selectionTexts.pleaseMakeSelectionText,
      message: selectionTexts.mustSelectCardText,
      closeAnswer: 'close',
      closeLabel: searchTexts.searchCardDialogCloseIcon,
      closeTestID: 'brandSelectorErrorDialogCloseButton',
      closesOutside: true,
    },
    { name: 'Multi Card Dialog' },
  );
