import { useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BrokenPage } from '@/components/errors/BrokenPage';
import { ErrorBoundary } from '@/components/errors/ErrorBoundary';
import { AppText } from '@/design-system/text/AppText';
import { colors } from '@/design-system/theme/colors';
import { allPages } from './PageTree';
import { router } from './Router';
import { PageContext } from './useSystemBack';

export const PageView = observer(function PageView({ pageKey }: { pageKey: string }) {
  // Kept, because a page is drawn a moment longer than it is open.
  const [page] = useState(() => allPages(router.tree).find(({ key }) => key === pageKey));
  const navigation = useNavigation();
  const gestureEnabled = !page?.onBack;
  useEffect(() => navigation.setOptions({ gestureEnabled }), [navigation, gestureEnabled]);

  if (!page) return null;
  const { Page, extra, route } = page;
  return (
    <PageContext value={page}>
      <View role="main" style={styles.page}>
        <ErrorBoundary fallback={tryAgain => <BrokenPage onTryAgain={tryAgain} />}>
          {Page ? <Page extra={extra} /> : <UnbuiltPage title={route.title ?? route.path} />}
        </ErrorBoundary>
      </View>
    </PageContext>
  );
});

const UnbuiltPage = observer(function UnbuiltPage({ title }: { title: string }) {
  return (
    <View style={styles.unbuilt}>
      <AppText role="heading" token="headline6" style={styles.title}>
        {title}
      </AppText>
    </View>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1 },
  unbuilt: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24, backgroundColor: colors.white },
  title: { textAlign: 'center' },
});
