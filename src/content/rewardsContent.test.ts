import { Box } from '@/core/storage/Box';
import { contentStore } from './contentStore';
import { helpFaqs } from './helpFaqs';
import { rewardCardPerks, rewardsBenefits, rewardsTermsUrl } from './rewardsContent';

const brandBox = Box.open('aemBrandBox_tesselcashback');

it('finds benefits, perks, terms and help where the server puts them', () => {
  brandBox.set('reward_detail_page', {
    data: {
      screenByPath: { item: { cardPerks: [{ title: 'Perks', cardPerksItems: [{ imageURL: { _path: '/a.png' } }] }] } },
    },
  });
  brandBox.set('primary_rewards_benefits', {
    data: { rewordsCategoryByPath: { item: { rewards: [{ headerhtml: { html: '<b>5%</b>' } }] } } },
  });
  brandBox.set('brand_specific_policies_and_terms_details', {
    data: { legalScreenByPath: { item: { content: [{ id: 'reward', url: 'https://terms.example' }] } } },
  });
  brandBox.set('helpFaqs', {
    data: { faqscreenByPath: { item: { topicsContent: [{ questionTitle: 'Promotional Plans', topicId: 7 }] } } },
  });
  contentStore.loadBrandContent();

  expect(rewardCardPerks()).toMatchObject({ title: 'Perks', cardPerksItems: [{ image: '/a.png' }] });
  expect(rewardsBenefits('primaryRewardsBenefits').rewards[0].headerHtml).toBe('<b>5%</b>');
  expect(rewardsTermsUrl()).toBe('https://terms.example');
  expect(helpFaqs().topicsContent).toMatchObject([{ questionTitle: 'Promotional Plans', topicId: '7' }]);
});
