import { observer } from 'mobx-react-lite';
import { useContext, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BackIconButton } from '@/components/frames/HeaderRow';
import { PageGround } from '@/components/frames/PageGround';
import { PeekingPageContext, usePageSpace } from '@/components/frames/usePageSpace';
import { AnimatedLoaderView } from '@/components/loader/AnimatedLoaderView';
import { FailureNotice } from '@/components/loader/FailureNotice';
import { commonTexts } from '@/content/tables/commonTexts';
import type { WebViewRouteArgs } from '@/navigation/destinations/WebViewRoutes';
import type { PageProps } from '@/navigation/Route';
import { router } from '@/navigation/Router';
import { useSurveyScreen } from '@/navigation/useSurveyScreen';
import { WebViewBody } from '../components/WebViewBody';
import { webPageOf } from '../data/webPageOf';

/** A web page inside the app: terms, policies, the rewards catalogue. */
export const WebViewPage = observer(function WebViewPage({ extra }: PageProps<WebViewRouteArgs>) {
  useSurveyScreen('/web-view');
  const [page] = useState(() => webPageOf(extra));
  const [status, setStatus] = useState<'loading' | 'shown' | 'failed'>(page ? 'loading' : 'failed');
  const { top, left, right } = usePageSpace();
  const isBesidePage = useContext(PeekingPageContext);

  return (
    <PageGround>
      <View style={{ paddingTop: top, paddingLeft: left, paddingBottom: 12 }}>
        <BackIconButton testID="webViewBackButtonKey" onPress={() => router.pop()} />
      </View>
      <View style={[styles.filling, isBesidePage && { marginLeft: left }]}>
        {page && status !== 'failed' ? (
          <WebViewBody page={page} onShown={() => setStatus('shown')} onFailed={() => setStatus('failed')} />
        ) : (
          <View style={{ paddingLeft: isBesidePage ? 0 : left, paddingRight: right }}>
            <FailureNotice onTryAgain={page ? () => setStatus('loading') : undefined}>
              {commonTexts.somethingWentWrongError}
            </FailureNotice>
          </View>
        )}
        {status === 'loading' ? (
          <View style={[StyleSheet.absoluteFill, styles.loader]}>
            <AnimatedLoaderView />
          </View>
        ) : null}
      </View>
    </PageGround>
  );
});

const styles = StyleSheet.create({
  filling: { flex: 1 },
  loader: { alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
});
