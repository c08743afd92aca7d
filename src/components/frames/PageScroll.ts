import { createContext } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView, View } from 'react-native';

/** Scrolls a page for the sake of a view on it, such as the field in use. Lines count from the top of the screen. */
export class PageScroll {
  private page: ScrollView | null = null;
  private offset = 0;

  /** For the page's scroll view. */
  readonly connection = {
    ref: (page: ScrollView | null) => {
      this.page = page;
    },
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      this.offset = nativeEvent.contentOffset.y;
    },
    scrollEventThrottle: 16,
  };

  /** Moves the page up until the view ends above the line. */
  keepAbove(line: number, view: Pick<View, 'measureInWindow'>) {
    view.measureInWindow((_left, top, _width, height) => this.scrollBy(top + height - line));
  }

  /** Moves the page up until the view begins at the line, as far as the page goes. */
  raiseTo(line: number, view: Pick<View, 'measureInWindow'>) {
    view.measureInWindow((_left, top) => this.scrollBy(top - line));
  }

  private scrollBy(distance: number) {
    if (distance > 0) this.page?.scrollTo({ y: this.offset + distance });
  }
}

/** That of the page around a view; undefined where a page does not scroll as a whole. */
export const PageScrollContext = createContext<PageScroll | undefined>(undefined);
