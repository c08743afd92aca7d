import { type DesignTheme, themeOnPage } from '@/design-system/theme/DesignTheme';
import { DesignThemeContext } from '@/design-system/theme/useDesignTheme';
import { announce } from '@/platform/announce';
import { insertAnimated } from '../overlays/insertAnimated';
import type { OverlayEntry } from '../overlays/OverlayRegistry';
import { SelectorList, type SelectorListProps } from './SelectorList';

interface OpenedSelector extends Omit<SelectorListProps, 'onClose'> {
  theme: DesignTheme;
  onGone(): void;
}

/**
 * Shows a selector's list above the page. The first tap closes it, and the page takes no other until it has faded: a
 * second tap on a row must not hit the button below.
 */
export function openList({ theme, onGone, ...selector }: OpenedSelector): OverlayEntry {
  let isOpen = true;
  const close = (picked?: string) => {
    if (!isOpen) return;
    isOpen = false;
    announce('Collapsed');
    overlay.leave();
    if (picked !== undefined) selector.onChange(picked);
  };
  const overlay = insertAnimated(
    <DesignThemeContext value={themeOnPage('white', theme)}>
      <SelectorList {...selector} onClose={close} />
    </DesignThemeContext>,
    { entry: 'fade', durationMs: 150, onBack: close, onRemoved: onGone },
  );
  announce('Expanded');
  return overlay;
}
