import { reaction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { AlertBannerManager, type SecureAlert } from '@/components/alerts/AlertBannerManager';
import { PageFrame } from '@/components/frames/PageFrame';
import { publicAlerts } from '@/content/contentLists';
import { useController } from '@/core/scopes/useController';
import { DesignHtmlText } from '@/design-system/html/DesignHtmlText';
import { signInTexts } from '../signInTexts';
import { CoinBadge } from './CoinBadge';
import { FrameWaveFoot } from './WaveFoot';

/** Stands in for the sign-in page while the bank has closed the app. */
export const AppMaintenanceScreen = observer(function AppMaintenanceScreen({ notice }: { notice: SecureAlert }) {
  const banners = useController(AlertBannerManager);
  // It is what the phone heard last time; the bank may have opened the app again.
  useEffect(() => reaction(() => publicAlerts.value, banners.loadPublicAlerts, { fireImmediately: true }), [banners]);
  return (
    <PageFrame
      header={<CoinBadge />}
      title={notice.alertTitle ?? ''}
      footer={<FrameWaveFoot source={signInTexts.loginPageWaveImage} />}
    >
      <DesignHtmlText html={notice.content ?? ''} token="bodyText1" />
    </PageFrame>
  );
});
