import { observer } from 'mobx-react-lite';
import type { SecureAlert } from '@/components/alerts/AlertBannerManager';
import { PageFrame } from '@/components/frames/PageFrame';
import { FrameWaveFoot } from '@/components/frames/WaveFoot';
import { ContentPlaceholders } from '@/content/placeholders/ContentPlaceholders';
import { DesignHtmlText } from '@/design-system/html/DesignHtmlText';
import { signInTexts } from '../texts/signInTexts';
import { CoinBadge } from './CoinBadge';

/** Stands in for the sign-in page while the bank has closed the app. */
export const AppMaintenanceScreen = observer(function AppMaintenanceScreen({ notice }: { notice: SecureAlert }) {
  return (
    <PageFrame
      header={<CoinBadge />}
      title={notice.alertTitle ?? ''}
      footer={<FrameWaveFoot source={signInTexts.loginPageWaveImage} />}
    >
      <DesignHtmlText html={ContentPlaceholders.fill(notice.content ?? '')} token="bodyText1" />
    </PageFrame>
  );
});
