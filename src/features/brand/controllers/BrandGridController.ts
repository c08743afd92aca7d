import { makeAutoObservable } from 'mobx';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native';
import { tileSize } from '@/components/brands/BrandCardTile';
import { screenSize } from '@/design-system/scaling/screenSize';
import { gridLeft, gridRight, searchHeaderHeight } from '../components/selectionLayout';
import type { BrandSelectionController } from './BrandSelectionController';

export const letters = [...'ABCDEFGHIJKLMNOPQRSTUVWXYZ'];

const columns = 2;

/**
 * Where the grid of cards is scrolled to. All tiles have one size, so the place of each is known without drawing those
 * before it.
 */
export class BrandGridController {
  private offset = 0;
  /** What lies above the search field. */
  private topHeight = 0;
  private view: ScrollView | null = null;

  constructor(private readonly selection: Pick<BrandSelectionController, 'brands'>) {
    makeAutoObservable<this, 'view' | 'selection'>(this, { view: false, selection: false }, { autoBind: true });
  }

  get tileSize() {
    return tileSize.forWidth((screenSize.width - gridLeft - gridRight) / columns);
  }

  get height(): number {
    return Math.ceil(this.selection.brands.length / columns) * this.tileSize.height;
  }

  /** The search field has reached the top of the screen. */
  get isHeaderPinned(): boolean {
    return this.offset > this.topHeight;
  }

  /** The row at the top of the screen, behind the search field. */
  get firstRow(): number {
    return Math.max(0, Math.floor((this.offset - this.topHeight - searchHeaderHeight) / this.tileSize.height));
  }

  /** How many rows the screen has room for. */
  get shownRows(): number {
    return Math.ceil(screenSize.height / this.tileSize.height) + 1;
  }

  tilesOfRow(row: number) {
    const { width, height } = this.tileSize;
    return this.selection.brands
      .slice(row * columns, (row + 1) * columns)
      .map((brand, column) => ({ brand, left: gridLeft + column * width, top: row * height }));
  }

  /** Goes to the first brand of the letter, or of the next one that has any; false when there is none. */
  jumpToLetter(letter: string): boolean {
    const index = this.firstBrandIndexForLetter(letter);
    if (index < 0) return false;
    this.scrollTo(this.topHeight + Math.floor(index / columns) * this.tileSize.height);
    return true;
  }

  scrollTo(top: number) {
    // The cards are drawn together with the jump, not when the scroll view tells of it.
    this.offset = top;
    this.view?.scrollTo({ y: top, animated: false });
  }

  setTopHeight(height: number) {
    this.topHeight = height;
  }

  /** For the scroll view. */
  get connection() {
    return { ref: this.setView, onScroll: this.followScroll, scrollEventThrottle: 16 };
  }

  private setView(view: ScrollView | null) {
    this.view = view;
  }

  private followScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    this.offset = nativeEvent.contentOffset.y;
  }

  private firstBrandIndexForLetter(letter: string): number {
    const initials = this.selection.brands.map(({ brandId }) => brandId.charAt(0).toUpperCase());
    const found = letters.slice(letters.indexOf(letter)).find(next => initials.includes(next));
    return found ? initials.indexOf(found) : -1;
  }
}
