import { observableRef, runInAction } from 'mobx';
import { Observer, observer, useLocalObservable } from 'mobx-react-lite';
import { type ReactNode, useEffect, useLayoutEffect } from 'react';
import { useLatestCallback } from '@/core/util/useLatestCallback';
import { themeOnPage } from '@/design-system/theme/DesignTheme';
import { DesignThemeContext, useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { type AnimationOptions, insertAnimated } from './insertAnimated';
import type { OverlayOptions } from './OverlayRegistry';

interface AbovePagesProps extends AnimationOptions, Pick<OverlayOptions, 'passesTouches'> {
  children: ReactNode;
  /** Somebody went back, or another page came: it is gone, and the page has to stop drawing it. */
  onClose(): void;
}

/**
 * Draws a part of a page above all pages, such as the list of a field, for as long as the page draws it. It follows the
 * values and colours of the page.
 */
export const AbovePages = observer(function AbovePages({ children, onClose, ...options }: AbovePagesProps) {
  const theme = themeOnPage('white', useDesignTheme());
  const content = <DesignThemeContext value={theme}>{children}</DesignThemeContext>;
  const latest = useLocalObservable(() => ({ content }), { content: observableRef });
  useLayoutEffect(() => runInAction(() => void (latest.content = content)));

  const tellPage = useLatestCallback(onClose);
  const insert = useLatestCallback((close: () => void) =>
    insertAnimated(<Observer>{() => latest.content}</Observer>, { ...options, onBack: close, onRemoved: close }),
  );
  useEffect(() => {
    let isDrawn = true;
    const overlay = insert(() => {
      if (isDrawn) tellPage();
    });
    return () => {
      isDrawn = false;
      overlay.leave();
    };
  }, [insert, tellPage]);
  return null;
});
