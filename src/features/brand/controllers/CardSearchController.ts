import { makeAutoObservable, observableRef } from 'mobx';
import { Keyboard } from 'react-native';
import { AdobeAnalyticsServices } from '@/analytics/AdobeAnalyticsServices';
import { fillText } from '@/content/placeholders/fillValues';
import { Fetched } from '@/core/network/Fetched';
import { announce } from '@/platform/announce';
import { type CardSearchResult, searchCards } from '../data/searchCards';
import { selectionTexts } from '../texts/brandTexts';

const shortestKeyword = 2;

/** Finds cards by name while somebody types, and shows the first few of them. */
export class CardSearchController {
  text = '';
  /** What the search for the present text gives. */
  found?: Fetched<readonly CardSearchResult[]> = undefined;
  private shownCount = 0;
  private isNothingReported = false;

  constructor() {
    makeAutoObservable(this, { found: observableRef }, { autoBind: true });
  }

  /** The page has room for nothing else then. */
  get isSearching(): boolean {
    return this.text !== '';
  }

  get shownResults(): readonly CardSearchResult[] {
    return this.found?.value?.slice(0, this.shownCount) ?? [];
  }

  get canShowMore(): boolean {
    return this.shownResults.length < (this.found?.value?.length ?? 0);
  }

  async setText(text: string) {
    this.text = text;
    if (text.trim().length < shortestKeyword) {
      this.found = undefined;
      return;
    }
    // The letter shows first, or fast typing would lag behind the fingers.
    await new Promise(resolve => setTimeout(resolve));
    if (text !== this.text) return;
    const found = new Fetched(() => this.search(text));
    this.show(found);
    await found.get();
  }

  clear() {
    Keyboard.dismiss();
    void this.setText('');
  }

  /** Three results, then six, then all. */
  showMore() {
    this.shownCount = this.shownCount < 6 ? this.shownCount + 3 : Number.POSITIVE_INFINITY;
  }

  private show(found: Fetched<readonly CardSearchResult[]>) {
    this.found = found;
    this.shownCount = 3;
  }

  private async search(text: string) {
    const answer = await searchCards(text);
    if (text === this.text) answer.ifRight(this.tell);
    return answer;
  }

  private tell(results: readonly CardSearchResult[]) {
    this.reportNothingFound(results.length === 0);
    announce(fillText(selectionTexts.multiBrandSearchItemsLength, { value: Math.min(3, results.length) }));
  }

  /** Once for each card that is missing, not for each letter of its name. */
  private reportNothingFound(isNothingFound: boolean) {
    if (isNothingFound && !this.isNothingReported) {
      AdobeAnalyticsServices.adobeTrackAction('Brand Selection Page', 'Card Search No Results Found', {
        cardSearchTerm: this.text,
      });
    }
    this.isNothingReported = isNothingFound;
  }
}
