import { observer } from 'mobx-react-lite';
import { WhiteCard } from '@/components/frames/WhiteCard';
import { LinkList } from '@/components/lists/LinkList';
import { TopicName } from '@/content/documents/FaqItem';
import { helpFaqs } from '@/content/helpFaqs';
import { AppText } from '@/design-system/text/AppText';
import { openHelpTopic } from '@/features/settings/controllers/helpTopics';
import { RewardsRoutes } from '@/navigation/destinations/RewardsRoutes';
import { trackRewards } from '../controllers/trackRewards';
import { landingTexts as texts } from '../texts/rewardsTexts';

/** Where the programme and the questions about it are explained. */
export const UsefulLinks = observer(function UsefulLinks() {
  const hasFaqs = helpFaqs().topicsContent.some(({ questionTitle }) => questionTitle === TopicName.Rewards);
  const programDetails = {
    label: texts.programDetails.trim(),
    spokenLabel: texts.programDetailsAccessibility,
    testID: 'programDetailsOnTap',
    open: openProgramDetails,
  };
  const faqs = { label: texts.faqs, spokenLabel: texts.faqsAccessibility, testID: 'rewardFaqOnTap', open: openFaqs };
  return (
    <WhiteCard>
      <AppText role="heading" token="headline9">
        {texts.usefulLinks}
      </AppText>
      <LinkList entries={hasFaqs ? [programDetails, faqs] : [programDetails]} />
    </WhiteCard>
  );
});

function openProgramDetails() {
  trackRewards('Rewards Useful Links Details About Card');
  void RewardsRoutes.pushProgramDetails();
}

function openFaqs() {
  trackRewards('Rewards Useful Links Rewards FAQs');
  void openHelpTopic(TopicName.Rewards);
}
