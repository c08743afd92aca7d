import type { PageContent } from './pageDocument';

/** What the pages about rewards have of their own, by their names; brands differ in it. */
export const rewardsPages = (brand: string, origin: string): Record<string, PageContent> => ({
  rewards_landing_page: {
    texts: {
      ...(websites[brand] && { 'rewards-brand-website-url': origin + websites[brand] }),
      'reward-explore-offers-link': `${origin}/web/card-offers`,
      ...(brand === 'tesselrewards' && pointsTexts),
    },
  },
  reward_certificates: {
    texts: websites[brand] ? { 'rewards-tracker-brand-partner-site-url': origin + websites[brand] } : {},
  },
  reward_detail_page: { parts: { cardPerks: [cardPerks], catalog: brand === 'tesselrewards' ? [catalog] : [] } },
  primary_rewards_benefits: { benefits },
});

const pointsTexts = {
  'recent-rewards-activity-description':
    '<p>Every eligible purchase on your {{clientName}} {{cardName}} earns points.</p>',
  // Only heard. Its number is another than that in the texts of the page.
  'accessibility-rewards-purchases-to-go-text': 'You made {{number}} purchases this billing cycle',
};

const websites: Record<string, string> = {
  harborhome: '/web/harbor-home-rewards',
  lakeside: '/web/lakeside-rewards',
};

const html = (text: string) => ({ html: text });

const icon = (name: string) => ({ _path: `/content/dam/${name}.png` });

const perk = (iconName: string, text: string, description: string) => ({
  imageURL: icon(iconName),
  text,
  description: html(description),
});

const moreDetails = {
  moreDetailsCTA: 'More details',
  moreDetailsDescription: html(
    '<p>Purchases count when they are posted. Returns, fees, interest and balance transfers earn nothing.</p>',
  ),
};

const cardPerks = {
  title: '{{clientName}} perks',
  description: html('<p>Your card does more than earn rewards.</p>'),
  cardPerksItems: [
    perk('no_fees', 'No annual fee', '<p>Keep the card for as long as you like.</p>'),
    perk('protect', '$0 fraud liability', '<p>You never pay for what you did not buy.</p>'),
  ],
  moreDetails,
};

const catalog = {
  title: 'Rewards catalog',
  description: html('<p>Choose how to spend your {{type}}.</p>'),
  buttonText: 'Access full catalog',
  catalogItems: [
    perk('gift', 'Gift cards', '<p>From hundreds of stores and restaurants.</p>'),
    perk('travel', 'Travel', '<p>Flights, hotels and cars.</p>'),
  ],
};

const benefits = {
  rewards: [
    {
      section: 'Shopping',
      benefitimage: icon('clock'),
      header: 'Extended warranty',
      desc: html('<p>One more year for what you buy with your {{clientName}} card.</p>'),
    },
    {
      benefitimage: icon('protect'),
      header: 'Purchase protection',
      desc: html('<p>For 90 days against theft and damage.</p>'),
    },
  ],
  more_detail: moreDetails,
};
