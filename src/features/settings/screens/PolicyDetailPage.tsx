import { observer } from 'mobx-react-lite';
import { useTrackedPage } from '@/analytics/useTrackedPage';
import { SettingsBackgroundPage } from '@/components/frames/SettingsBackgroundPage';
import { DesignHtmlText } from '@/design-system/html/DesignHtmlText';
import type { PolicyDetailArgs } from '@/navigation/destinations/SettingsRoutes';
import type { PageProps } from '@/navigation/Route';
import { router } from '@/navigation/Router';
import { policyHtml, policyTitle } from '../controllers/policies';

/** A legal text of the card that is signed in. */
export const PolicyDetailPage = observer(function PolicyDetailPage({ extra }: PageProps<PolicyDetailArgs>) {
  useTrackedPage('Policy Details', { loggedIn: true });
  const { policyTextKey: key } = extra;
  return (
    <SettingsBackgroundPage entry="shortRise" title={policyTitle(key)} onBack={() => router.pop()}>
      <DesignHtmlText html={policyHtml(key)} token="bodyText1" hasMargins />
    </SettingsBackgroundPage>
  );
});
