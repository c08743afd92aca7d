import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTrackedPage } from '@/analytics/useTrackedPage';
import { SettingsBackgroundPage } from '@/components/frames/SettingsBackgroundPage';
import { Unfolding } from '@/components/measuring/Unfolding';
import type { FaqQuestion } from '@/content/documents/FaqItem';
import { ContentPlaceholders } from '@/content/placeholders/ContentPlaceholders';
import { fillText } from '@/content/placeholders/fillValues';
import { SecondaryButton } from '@/design-system/buttons/DesignButton';
import { DesignIcon } from '@/design-system/icons/DesignIcon';
import { AppText } from '@/design-system/text/AppText';
import { NamedGroup } from '@/design-system/text/NamedGroup';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { TapArea } from '@/design-system/touch/TapArea';
import type { HelpTopicRouteArgs } from '@/navigation/destinations/HelpRoutes';
import type { PageProps } from '@/navigation/Route';
import { router } from '@/navigation/Router';
import { useSurveyScreen } from '@/navigation/useSurveyScreen';
import { announce } from '@/platform/announce';
import { FaqAnswer } from '../components/FaqAnswer';
import { helpTexts as texts, unfoldingTexts } from '../texts/helpTexts';

/** All questions on one topic; each answer unfolds below its question. */
export const HelpTopicDetailPage = observer(function HelpTopicDetailPage(props: PageProps<HelpTopicRouteArgs>) {
  const { questionTitle: title, questionList: questions } = props.extra.topic;
  useTrackedPage('Topic Details', { loggedIn: true });
  useSurveyScreen('Topic Details');
  const [expanded, setExpanded] = useState<readonly FaqQuestion[]>([]);
  const isAllExpanded = expanded.length === questions.length;

  function expand(changed: readonly FaqQuestion[]) {
    announce(changed.length > expanded.length ? unfoldingTexts.expanded : unfoldingTexts.collapsed);
    setExpanded(changed);
  }

  return (
    <SettingsBackgroundPage entry="quickRise" onBack={() => router.pop()}>
      <View style={styles.head}>
        <AppText role="heading" aria-level={1} token="headline7" style={styles.title}>
          {title}
        </AppText>
        <SecondaryButton
          size="small"
          testID="topicDetailExpandAllButton"
          step={isAllExpanded}
          onPress={() => expand(isAllExpanded ? [] : questions)}
        >
          {isAllExpanded ? texts.collapseAll : texts.expandAll}
        </SecondaryButton>
      </View>
      <NamedGroup role="list" aria-label={fillText(texts.listCount, { value: questions.length })}>
        {questions.map((question, index) => {
          const isExpanded = expanded.includes(question);
          const others = expanded.filter(other => other !== question);
          return (
            // Or TalkBack would read the answer before its question.
            <View key={index} role="listitem" importantForAccessibility="no">
              <QuestionRow
                question={question}
                isExpanded={isExpanded}
                onToggle={() => expand(isExpanded ? others : [...others, question])}
              />
              <FaqAnswerPanel question={question} isExpanded={isExpanded} topicTitle={title} />
            </View>
          );
        })}
      </NamedGroup>
    </SettingsBackgroundPage>
  );
});

interface QuestionRowProps {
  question: FaqQuestion;
  isExpanded: boolean;
  onToggle(): void;
}

const QuestionRow = observer(function QuestionRow({ question, isExpanded, onToggle }: QuestionRowProps) {
  const { accent } = useDesignTheme().colors;
  return (
    <TapArea testID="topicDetailExpansionList" aria-expanded={isExpanded} style={styles.question} onPress={onToggle}>
      <AppText token="subtitle3" style={styles.title}>
        {ContentPlaceholders.fillPlainText(question.contentTitle ?? '')}
      </AppText>
      <DesignIcon icon={isExpanded ? 'collapse' : 'expand'} size={17} color={accent} />
    </TapArea>
  );
});

interface FaqAnswerPanelProps {
  question: FaqQuestion;
  isExpanded: boolean;
  topicTitle: string;
}

const FaqAnswerPanel = observer(function FaqAnswerPanel({ question, isExpanded, topicTitle }: FaqAnswerPanelProps) {
  const { accent: borderColor } = useDesignTheme().colors;
  return (
    <Unfolding isOpen={isExpanded}>
      <View style={[styles.answer, { borderColor }]}>
        <FaqAnswer html={question.contentBody} subject={topicTitle} testID="topicDetailHtmlText" />
      </View>
    </Unfolding>
  );
});

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: 7 },
  title: { flex: 1 },
  question: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingVertical: 14 },
  answer: { marginBottom: 12, paddingLeft: 16, borderLeftWidth: 1 },
});
