import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { DesignSizeScaling } from '@/design-system/scaling/DesignSizeScaling';

/** The room that pages leave at their edges: the one grid on which all of them lie. */
export function usePageSpace() {
  const { top, bottom } = useSafeAreaInsets();
  return {
    /** Headers begin here, clear of the status bar and the camera. */
    top: top > 40 ? top + 4 : 40,
    /** As wide as the large buttons leave. */
    side: 30,
    /** Clear of the system's bar and, in the tabs, of ours. */
    bottom: bottom + DesignSizeScaling.scaledHeight(32),
    /** Between two blocks. */
    gap: DesignSizeScaling.scaledHeight(20),
  };
}
