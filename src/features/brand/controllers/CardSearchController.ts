import { makeAutoObservable, observableRef } from 'mobx';
import { Keyboard } from 'react-native';
import { AdobeAnalyticsServices } from '@/analytics/AdobeAnalyticsServices';
import { fillText } from '@/content/placeholders/fillValues';
import type { ApiFailure } from '@/core/network/ApiFailure';
import { announce } from '@/platform/announce';
import { selectionTexts } from '../brandTexts';
import { type CardSearchResult, searchCards } from '../data/searchCards';

const shortestKeyword = 2;

/** Finds cards by name while somebody types, and shows the first few of them. */
export class CardSearchController {
  text = '';
  /** Undefined until the first answer. */
  results?: readonly CardSearchResult[] = undefined;
  /** Why the last search has failed. */
  errorText = '';
  private shownCount = 0;
  private isNothingReported = false;

  constructor() {
    makeAutoObservable(this, { results: observableRef }, { autoBind: true });
  }

  /** The page has room for nothing else then. */
  get isSearching(): boolean {
    return this.text !== '';
  }

  get hasKeyword(): boolean {
    return this.text.length >= shortestKeyword;
  }

  get shownResults(): readonly CardSearchResult[] {
    return this.results?.slice(0, this.shownCount) ?? [];
  }

  get canShowMore(): boolean {
    return this.results !== undefined && this.shownCount < this.results.length;
  }

  async setText(text: string) {
    this.text = text;
    if (!this.hasKeyword) {
      this.results = undefined;
      this.errorText = '';
      return;
    }
    // The letter shows first, or fast typing would lag behind the fingers.
    await new Promise(resolve => setTimeout(resolve));
    if (text !== this.text) return;
    const answer = await searchCards(text);
    // Answers come in any order; only the one for what the field says now counts.
    if (text === this.text) answer.fold(this.showFailure, this.showResults);
  }

  clear() {
    Keyboard.dismiss();
    void this.setText('');
  }

  /** Three results, then six, then all. */
  showMore() {
    const total = this.results?.length ?? 0;
    this.shownCount = this.shownCount < 6 ? Math.min(this.shownCount + 3, total) : total;
  }

  private showFailure(failure: ApiFailure) {
    this.results = undefined;
    this.errorText = failure.message;
  }

  private showResults(results: readonly CardSearchResult[]) {
    this.results = results;
    this.errorText = '';
    this.shownCount = 0;
    this.showMore();
    this.reportNothingFound(results.length === 0);
    announce(fillText(selectionTexts.multiBrandSearchItemsLength, { value: this.shownCount }));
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
