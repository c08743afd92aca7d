import { createContext } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView, View } from 'react-native';

type Measurable = Pick<View, 'measureInWindow'> | null;

/** Leaves room above a field for its label. */
const highestView = 100;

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

  /** Moves the page up until the view is in sight and ends above the line. */
  keepAbove(line: number, view: Measurable) {
    const page = this.page?.getNativeScrollRef();
    page?.measureInWindow((_pageLeft, pageTop, _pageWidth, pageHeight) => {
      const lowest = Math.min(line, pageTop + pageHeight);
      view?.measureInWindow((_left, top, _width, height) => this.scrollBy(Math.max(0, top + height - lowest)));
    });
  }

  /** Moves the page until the view is at its top, as far as the page goes. */
  raise(view: Measurable) {
    view?.measureInWindow((_left, top) => this.scrollBy(top - highestView));
  }

  private scrollBy(distance: number) {
    if (distance !== 0) this.page?.scrollTo({ y: Math.max(0, this.offset + distance) });
  }
}

/** That of the page around a view; undefined where a page does not scroll as a whole. */
export const PageScrollContext = createContext<PageScroll | undefined>(undefined);
