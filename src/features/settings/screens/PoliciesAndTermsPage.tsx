import { observer } from 'mobx-react-lite';
import { useTrackedPage } from '@/analytics/useTrackedPage';
import { SettingsBackgroundPage } from '@/components/frames/SettingsBackgroundPage';
import { LinkList } from '@/components/lists/LinkList';
import { router } from '@/navigation/Router';
import { policies } from '../controllers/policies';
import { policyTexts } from '../texts/policyTexts';

export const PoliciesAndTermsPage = observer(function PoliciesAndTermsPage() {
  useTrackedPage('Privacy Policies & Terms', { loggedIn: true });
  return (
    <SettingsBackgroundPage title={policyTexts.heading} onBack={() => router.pop()}>
      <LinkList isRuled entries={policies()} />
    </SettingsBackgroundPage>
  );
});
