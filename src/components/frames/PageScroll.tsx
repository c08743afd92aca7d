import { action, makeObservable, observable } from 'mobx';
import { observer } from 'mobx-react-lite';
import { createContext, type ReactNode, useLayoutEffect, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  type ScrollViewProps,
  type StyleProp,
  StyleSheet,
  type View,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AboveKeyboard } from './AboveKeyboard';
import { useKeyboardRoom } from './useKeyboardRoom';

type Measurable = Pick<View, 'measureInWindow'> | null;

interface Place {
  top: number;
  bottom: number;
}

/** Of a field, with some air. */
const labelHeight = 40;

/** Scrolls a page or dialog for the sake of a view on it, such as the field in use. Lines count from the top of the screen. */
export class PageScroll {
  private page: ScrollView | null = null;
  private offset = 0;
  /** Ends above the line as long as it is in use. */
  private kept?: { line: number; view: Measurable };
  /** How much of the page can be seen above that line: nothing should grow beyond it. */
  room = Number.POSITIVE_INFINITY;
  /** Where the status bar ends, if the page begins above that. */
  safeTop = 0;

  constructor() {
    makeObservable(this, { room: observable });
  }

  /** For the page's scroll view. */
  readonly connection = {
    ref: (page: ScrollView | null) => {
      this.page = page;
    },
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      this.offset = nativeEvent.contentOffset.y;
    },
    scrollEventThrottle: 16,
    // Pages make room for the keyboard after it has come, and fields grow with what is typed.
    onLayout: () => this.placeKept(),
    onContentSizeChange: () => this.placeKept(),
  };

  /**
   * Moves the page up until the view ends above the line, or begins at the top of the page where it is too high, and
   * does so again whenever page or content get another height. Gives what ends that.
   */
  keepAbove(line: number, view: Measurable) {
    const kept = { line, view };
    this.kept = kept;
    this.placeKept();
    return action(() => {
      if (this.kept !== kept) return;
      this.kept = undefined;
      this.room = Number.POSITIVE_INFINITY;
    });
  }

  /** Takes the view to the top of the page, as far as the page goes. */
  raise(view: Measurable) {
    this.locate(view, (place, page) => this.scrollBy(place.top - labelHeight - page.top));
  }

  toTop() {
    this.page?.scrollTo({ y: 0 });
  }

  private placeKept() {
    const { kept } = this;
    if (!kept) return;
    this.locate(
      kept.view,
      action((place, page) => {
        if (this.kept !== kept) return;
        const end = Math.min(kept.line, page.bottom);
        this.room = end - page.top;
        this.scrollBy(Math.max(0, Math.min(place.bottom - end, place.top - page.top)));
      }),
    );
  }

  private locate(view: Measurable, use: (view: Place, page: Place) => void) {
    const page = this.page?.getNativeScrollRef();
    page?.measureInWindow((_pageLeft, pageTop, _pageWidth, pageHeight) =>
      view?.measureInWindow((_left, top, _width, height) =>
        use({ top, bottom: top + height }, { top: Math.max(this.safeTop, pageTop), bottom: pageTop + pageHeight }),
      ),
    );
  }

  private scrollBy(distance: number) {
    if (distance !== 0) this.page?.scrollTo({ y: Math.max(0, this.offset + distance) });
  }
}

/** That of the page around a view; undefined where a page does not scroll as a whole. */
export const PageScrollContext = createContext<PageScroll | undefined>(undefined);

/** Browsers scroll to what gets the focus, and would leave it below the tabs. For the style of a page's scroll view. */
export const useFocusRoom = () => ({ scrollPaddingBottom: useSafeAreaInsets().bottom + 20 }) as object;

/** Scrolls a whole page and keeps the field in use clear of the keyboard. `PageFrame` has one already. */
export const PageScrollView = observer(function PageScrollView(props: {
  children: ReactNode;
  contentStyle?: StyleProp<ViewStyle>;
  refreshControl?: ScrollViewProps['refreshControl'];
}) {
  const { children, contentStyle, refreshControl } = props;
  const { top } = useSafeAreaInsets();
  const focusRoom = useFocusRoom();
  const keyboardRoom = useKeyboardRoom();
  const [scroll] = useState(() => new PageScroll());
  // Before the effects of the page, which may scroll it.
  useLayoutEffect(() => {
    scroll.safeTop = top;
  }, [scroll, top]);
  return (
    <AboveKeyboard>
      <ScrollView
        {...scroll.connection}
        automaticallyAdjustKeyboardInsets
        keyboardShouldPersistTaps="handled"
        refreshControl={refreshControl}
        style={focusRoom}
        contentContainerStyle={[styles.content, contentStyle, keyboardRoom]}
      >
        <PageScrollContext value={scroll}>{children}</PageScrollContext>
      </ScrollView>
    </AboveKeyboard>
  );
});

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
});
