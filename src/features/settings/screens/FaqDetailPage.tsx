import { observer } from 'mobx-react-lite';
import { useTrackedPage } from '@/analytics/useTrackedPage';
import { SettingsBackgroundPage } from '@/components/frames/SettingsBackgroundPage';
import { AppText } from '@/design-system/text/AppText';
import type { FaqDetailArgs } from '@/navigation/destinations/HelpRoutes';
import type { PageProps } from '@/navigation/Route';
import { router } from '@/navigation/Router';
import { FaqAnswer } from '../components/FaqAnswer';

/** One of the questions that people ask most, with its answer. */
export const FaqDetailPage = observer(function FaqDetailPage({ extra: { faq } }: PageProps<FaqDetailArgs>) {
  useTrackedPage('FAQ Details', { loggedIn: true });
  const subject = faq.contentHeader ?? '';
  return (
    <SettingsBackgroundPage title={subject} onBack={() => router.pop()}>
      <AppText role="heading" aria-level={2} token="headline9">
        {faq.contentTitle}
      </AppText>
      <FaqAnswer html={faq.contentBody} subject={subject} contentHeader={subject} testID="faqHtml" />
    </SettingsBackgroundPage>
  );
});
