import { observer } from 'mobx-react-lite';
import { useTrackedPage } from '@/analytics/useTrackedPage';
import { BackIconButton } from '@/components/frames/HeaderRow';
import { PageFrame } from '@/components/frames/PageFrame';
import { DesignHtmlText } from '@/design-system/html/DesignHtmlText';
import type { TermsDetailArgs } from '@/navigation/destinations/TermsRoutes';
import type { PageProps } from '@/navigation/Route';
import { router } from '@/navigation/Router';
import { useSurveyScreen } from '@/navigation/useSurveyScreen';
import { termsImages } from '../texts/policyTexts';

/** One of the legal texts for everybody. */
export const TermsDetailsPage = observer(function TermsDetailsPage({ extra }: PageProps<TermsDetailArgs>) {
  useTrackedPage('Policy Details');
  useSurveyScreen('terms-and-conditions-details');
  return (
    <PageFrame
      entry="shortRise"
      header={<BackIconButton testID="termsAndConditionDetailsBackButton" onPress={() => router.pop()} />}
      title={extra.title}
      background={termsImages.details}
    >
      <DesignHtmlText html={extra.html} token="bodyText1" hasMargins testID="termsAndConditionsDetailsContent" />
    </PageFrame>
  );
});
