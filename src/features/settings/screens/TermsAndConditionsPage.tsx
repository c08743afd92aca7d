import { observer } from 'mobx-react-lite';
import { useTrackedPage } from '@/analytics/useTrackedPage';
import { BackIconButton } from '@/components/frames/HeaderRow';
import { PageFrame } from '@/components/frames/PageFrame';
import { LinkList } from '@/components/lists/LinkList';
import { router } from '@/navigation/Router';
import { useSurveyScreen } from '@/navigation/useSurveyScreen';
import { publicPolicies } from '../controllers/policies';
import { publicPolicyTexts, termsImages } from '../texts/policyTexts';

/** The legal texts for everybody, before sign-in. */
export const TermsAndConditionsPage = observer(function TermsAndConditionsPage() {
  useTrackedPage('Privacy Policies & Terms');
  useSurveyScreen('/terms-and-conditions');
  return (
    <PageFrame
      header={<BackIconButton testID="tncMainKey" onPress={() => router.pop()} />}
      title={publicPolicyTexts.heading}
      background={termsImages.list}
    >
      <LinkList isRuled entries={publicPolicies()} />
    </PageFrame>
  );
});
