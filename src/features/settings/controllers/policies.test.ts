/*
 * Empties three addresses in the brand's content and checks that their policies still open a web
 * page.
 */
import { contentStore } from '@/content/contentStore';
import { Box } from '@/core/storage/Box';
import { WebViewRoutes } from '@/navigation/destinations/WebViewRoutes';
import { policies } from './policies';

it('leads somewhere also when the editors have emptied an address', () => {
  const open = jest.spyOn(WebViewRoutes, 'pushWebView').mockResolvedValue(undefined);
  const text = [
    'terms-and-condition-account-setting-financial-privacy-url',
    'terms-and-condition-account-setting-credit-card-agreement-url',
    'as-do-not-sell-or-share-info-url',
  ].map(id => ({ id, plainText: '' }));
  Box.open('aemBrandBox_tesselcashback').set('brand_specific_policies_and_terms_content', {
    data: { screenByPath: { item: { text } } },
  });
  contentStore.loadBrandContent();

  // An entry that is not found is skipped silently here, but the list of three calls expected
  // below would then fail.
  for (const name of ['financialPrivacy', 'policyCreditCardAgreement', 'doNotSellOrShare']) {
    policies()
      .find(({ testID }) => testID === name)
      ?.open();
  }

  // Checks only the form, a web scheme with something after it, since the rest depends on
  // environment and brand.
  const address = { url: expect.stringMatching(/^https?:\/\/./) };
  expect(open.mock.calls).toEqual([[address], [address], [address]]);
});
