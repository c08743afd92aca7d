import { observer } from 'mobx-react-lite';
import { RefreshControl, type ViewProps } from 'react-native';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { type RefreshProps, useRefreshing } from './useRefreshing';

/**
 * Lets people pull a page or list down to have it loaded anew:
 *
 *     <PageFrame onRefresh={activity.load}>
 *     <LongFetchedList refreshControl={<Refresh onRefresh={messages.load} />} …
 */
export const Refresh = observer(function Refresh({ onRefresh, ...ofScrollView }: RefreshProps & ViewProps) {
  const { isRefreshing, refresh } = useRefreshing({ onRefresh });
  const { primary } = useDesignTheme().colors;
  return (
    <RefreshControl
      {...ofScrollView}
      refreshing={isRefreshing}
      onRefresh={refresh}
      tintColor={primary}
      colors={[primary]}
    />
  );
});
