/*
 * Checks which help topics and questions are visible as client properties and account data change.
 * The help content is put into the brand's box and loaded into the content store; after each
 * change visibleFaqTopics() is asked again.
 */
import { contentStore } from '@/content/contentStore';
import { SharedDataRepository } from '@/core/account/SharedDataRepository';
import { SharedData } from '@/core/models/SharedData';
import { controllerOf } from '@/core/scopes/useController';
import { Box } from '@/core/storage/Box';
import { LocalStorageService } from '@/core/storage/LocalStorageService';
import { visibleFaqTopics } from './helpTopics';

function showHelp(topicsContent: object[]) {
  Box.open('aemBrandBox_tesselcashback').set('helpFaqs', { data: { faqscreenByPath: { item: { topicsContent } } } });
  contentStore.loadBrandContent();
}

const account = {
  isAccountVantelEligible: true,
  isCardholderInUnitedStates: true,
  isEightDollarsOrMoreBalanceLeft: true,
};

it('leaves out topics about what the card does not have, and shows them as soon as it does', () => {
  showHelp(['account', 'rewardsFaqs', 'alertsFaqs', 'pro', 'hard'].map(topicId => ({ topicId })));
  // A function, so that each expectation works out the topics afresh.
  const shown = () => visibleFaqTopics().map(({ topicId }) => topicId);
  LocalStorageService.saveClientProperties({ enableMyAlerts: true });
  expect(shown()).toEqual(['account', 'alertsFaqs']);

  // enableMyAlerts is not repeated here, and the alerts topic disappears below: saving replaces
  // the earlier properties instead of adding to them.
  LocalStorageService.saveClientProperties({
    isRewardsEnabled: true,
    doesClientAllowAccountVantel: true,
    accountVantelType: ['pro'],
  });
  controllerOf(SharedDataRepository).show(SharedData.decode({ accountSettings: account }));
  // 'hard' stays hidden because the type names 'pro' alone.
  expect(shown()).toEqual(['account', 'rewardsFaqs', 'pro']);

  controllerOf(SharedDataRepository).updateSettings({ isEightDollarsOrMoreBalanceLeft: false });
  expect(shown()).toEqual(['account', 'rewardsFaqs']);
  // The balance flag is still false here, so enrolment by itself brings the topic back.
  controllerOf(SharedDataRepository).updateSettings({ accountVantelEnrollmentStatus: 'ENROLL' });
  expect(shown()).toEqual(['account', 'rewardsFaqs', 'pro']);
});

it('speaks of a paper statement fee only where there is one', () => {
  // Only the first title holds the whole phrase "paper statement fee". The second merely begins
  // with "paper" and must survive, hence the counts 1 and 2.
  const questionList = [{ contentTitle: 'What is the paper statement fee?' }, { contentTitle: 'What is paperless?' }];
  showHelp([{ questionList }]);
  const count = () => visibleFaqTopics()[0].questionList.length;

  LocalStorageService.saveClientProperties({ enablePaperStatementFee: false });
  expect(count()).toBe(1);
  LocalStorageService.saveClientProperties({ enablePaperStatementFee: true });
  expect(count()).toBe(2);
});
