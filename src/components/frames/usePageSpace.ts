import { createContext, useContext } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { DesignSizeScaling } from '@/design-system/scaling/DesignSizeScaling';
import { screenSize } from '@/design-system/scaling/screenSize';

/** Whether the page that was left for the menu peeks in at the left, as it does below "More". */
export const PeekingPageContext = createContext(false);

/** The room beside the pages below "More" and those that look like them. */
export const settingsSides = () => ({ left: screenSize.width * 0.16, right: screenSize.width * 0.06 });

/** As wide as the large buttons leave. */
const side = 30;

/** The room that pages leave at their edges: the one grid on which all of them lie. */
export function usePageSpace() {
  const { top, bottom } = useSafeAreaInsets();
  const sides = useContext(PeekingPageContext) ? settingsSides() : { left: side, right: side };
  return {
    /** Headers begin here, clear of the status bar and the camera. */
    top: top > 40 ? top + 4 : 40,
    side,
    ...sides,
    /** Clear of the system's bar and, in the tabs, of ours. */
    bottom: bottom + DesignSizeScaling.scaledHeight(32),
    /** Between two blocks. */
    gap: DesignSizeScaling.scaledHeight(20),
  };
}
