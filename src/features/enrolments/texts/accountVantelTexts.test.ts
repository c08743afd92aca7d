import { contentStore } from '@/content/contentStore';
import { Box } from '@/core/storage/Box';
import { accountVantelDescriptionHtml } from './accountVantelTexts';

it('describes the account’s kind of payment protection, in built-in words where the bank has none', () => {
  const soft = { text: [{ id: 'account-vantel-desc', htmlText: { html: '<p>Soft</p>' } }] };
  Box.open('aemGlobalBox').set('account_vantel_types', {
    data: { accountVantelConfigModelByPath: { item: { soft } } },
  });
  contentStore.loadGlobalContent();

  expect(accountVantelDescriptionHtml('soft')).toBe('<p>Soft</p>');
  expect(accountVantelDescriptionHtml('pro')).toContain('89¢ per $100');
});
