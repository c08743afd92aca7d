import { useNavigation } from '@react-navigation/native';
import { computed } from 'mobx';
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BrokenPage } from '@/components/errors/BrokenPage';
import { ErrorBoundary } from '@/components/errors/ErrorBoundary';
import { OnShowContext } from '@/platform/OnShowContext';
import { allPages, topPage } from './PageTree';
import { router } from './Router';
import { usePageFocus } from './usePageFocus';
import { PageContext } from './useSystemBack';

export const PageView = observer(function PageView({ pageKey }: { pageKey: string }) {
  // Kept, because a page is drawn a moment longer than it is open.
  const [page] = useState(() => allPages(router.tree).find(({ key }) => key === pageKey));
  const [isOnShow] = useState(() => computed(() => topPage(router.tree) === page));
  const view = usePageFocus(isOnShow);
  const navigation = useNavigation();
  const gestureEnabled = !page?.onBack;
  const fullScreenGestureEnabled = page?.route.isSwiped ? false : undefined;
  useEffect(
    () => navigation.setOptions({ gestureEnabled, fullScreenGestureEnabled }),
    [navigation, gestureEnabled, fullScreenGestureEnabled],
  );

  if (!page) return null;
  const { Page, extra } = page;
  return (
    <PageContext value={page}>
      <OnShowContext value={isOnShow}>
        <View ref={view} role="main" style={styles.page}>
          <ErrorBoundary fallback={tryAgain => <BrokenPage onTryAgain={tryAgain} />}>
            <Page extra={extra} />
          </ErrorBoundary>
        </View>
      </OnShowContext>
    </PageContext>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1 },
});
