/*
 * Selects help topics for the account. hiddenTopicIds() turns capabilities and account state into
 * ids to leave out, which visibleFaqTopics() applies, whereas openHelpTopic() searches without
 * them. Both draw on allTopics(), which drops the questions about a paper statement fee where
 * there is none.
 */
import { AlertBannerManager } from '@/components/alerts/AlertBannerManager';
import type { FaqTopic } from '@/content/documents/FaqItem';
import { helpFaqs } from '@/content/helpFaqs';
import { AccountDetailsNotifier } from '@/core/account/AccountDetailsNotifier';
import { AccountVantelType } from '@/core/models/ClientCapabilities';
import { controllerOf } from '@/core/scopes/useController';
import { LocalStorageService } from '@/core/storage/LocalStorageService';
import { HelpRoutes } from '@/navigation/destinations/HelpRoutes';

/** The topics that concern this account now. */
export function visibleFaqTopics(): FaqTopic[] {
  const hidden = hiddenTopicIds();
  // A topic titled 'Biometrics' may carry another id, so it is also recognised by its title.
  const hasBiometrics = !hidden.includes('biometricsFaqs');
  return allTopics().filter(
    ({ topicId, questionTitle }) => !hidden.includes(topicId) && (hasBiometrics || questionTitle !== 'Biometrics'),
  );
}

/** Opens the questions about something, whether or not they concern the account; all help where there are none. */
export function openHelpTopic(title: string | undefined) {
  const topic = allTopics().find(({ questionTitle }) => questionTitle === title);
  return topic ? HelpRoutes.pushHelpTopicDetail({ topic }) : HelpRoutes.pushHelp();
}

function allTopics(): readonly FaqTopic[] {
  const { topicsContent } = helpFaqs();
  if (LocalStorageService.readClientCapabilities().enablePaperStatementFee) return topicsContent;
  // Copies each topic, which leaves the content from helpFaqs() unchanged. A question without a
  // title is kept, and a topic stays even when its last question goes.
  return topicsContent.map(topic => ({
    ...topic,
    questionList: topic.questionList.filter(({ contentTitle }) => !contentTitle?.includes('paper statement fee')),
  }));
}

function hiddenTopicIds(): string[] {
  const client = LocalStorageService.readClientCapabilities();
  const account = controllerOf(AccountDetailsNotifier);
  // Only ids listed here can be hidden: a topic with another id, such as 'account', is shown
  // regardless.
  const isShown: Record<string, boolean> = {
    biometricsFaqs: !controllerOf(AlertBannerManager).androidBiometricDisabled,
    authorisedBuyersFaqs: client.enableAddAuthBuyer,
    rewardsFaqs: client.isRewardsEnabled,
    alertsFaqs: client.enableMyAlerts,
    activateCardFaqs: client.enableClientCardActivation && !client.isTerminatedClient,
    promoPlans: account.shouldShowPromoPlans,
    saveOnInterestFaqs: account.hasTrailingInterestBlock,
    replaceCardFaqs: client.enableReplaceCard,
  };
  // Each kind of payment protection has a topic of its own.
  for (const type of Object.keys(AccountVantelType)) {
    // With 'pro' as the account's type, 'pro' can be shown while 'hard' is hidden.
    isShown[type] = account.shouldShowAccountVantel && account.accountVantelType === type;
  }
  return Object.keys(isShown).filter(id => !isShown[id]);
}
