import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useTrackedPage } from '@/analytics/useTrackedPage';
import { SettingsBackgroundPage } from '@/components/frames/SettingsBackgroundPage';
import { LinkList, type LinkListEntry } from '@/components/lists/LinkList';
import type { FaqsContent, TopFaq } from '@/content/documents/FaqItem';
import { helpFaqs } from '@/content/helpFaqs';
import { AppText } from '@/design-system/text/AppText';
import { HelpRoutes } from '@/navigation/destinations/HelpRoutes';
import { router } from '@/navigation/Router';
import { visibleFaqTopics } from '../controllers/helpTopics';
import { helpTexts as texts } from '../texts/helpTexts';

/** What people ask most, and everything else by topic. */
export const HelpPage = observer(function HelpPage() {
  useTrackedPage('Help', { loggedIn: true });
  const { faqsContent, title } = helpFaqs();
  return (
    <SettingsBackgroundPage title={texts.heading} onBack={() => router.pop()}>
      {faqsContent ? <TopFaqsSection faqs={faqsContent} /> : null}
      {faqsContent ? <FaqTopicListSection title={title} /> : null}
    </SettingsBackgroundPage>
  );
});

const TopFaqsSection = observer(function TopFaqsSection({ faqs }: { faqs: FaqsContent }) {
  useTrackedPage('Top Faqs', { loggedIn: true });
  const entries = faqs.questionList.map((faq, index) => ({
    label: [faq.contentTitle, faq.contentHeader && `(${faq.contentHeader})`].filter(Boolean).join(' '),
    testID: String(index),
    open: () => openTopFaq(faq),
  }));
  return <Questions title={faqs.questionTitle} entries={entries} />;
});

const openTopFaq = (faq: TopFaq) =>
  faq.contentTitle === 'What’s new' ? HelpRoutes.pushIntroduction() : HelpRoutes.pushFaqDetail({ faq });

const FaqTopicListSection = observer(function FaqTopicListSection({ title }: { title: string | null }) {
  useTrackedPage('Topic List', { loggedIn: true });
  const entries = visibleFaqTopics().map(topic => ({
    label: `${topic.questionTitle} (${topic.questionList.length})`,
    testID: `topicListKey_${topic.questionTitle.toLowerCase().replaceAll(' ', '_')}`,
    open: () => HelpRoutes.pushHelpTopicDetail({ topic }),
  }));
  return <Questions title={title} entries={entries} />;
});

const Questions = observer(function Questions(props: { title: string | null; entries: LinkListEntry[] }) {
  return (
    <View style={styles.questions}>
      <AppText role="heading" aria-level={2} token="headline7">
        {props.title}
      </AppText>
      <LinkList isRuled entries={props.entries} />
    </View>
  );
});

const styles = StyleSheet.create({ questions: { gap: 12 } });
