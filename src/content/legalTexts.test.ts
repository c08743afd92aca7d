import { Box } from '@/core/storage/Box';
import { contentStore } from './contentStore';
import { eulaHtmlUnescaped } from './legalTexts';

it('takes one layer of escapes off legal texts', () => {
  expect(eulaHtmlUnescaped()).toContain('“Privacy Policies & Terms.”');

  const content = [
    { id: 'eula', version: '2', body: { html: '&lt;p&gt;Bank&rsquo;s A & B&amp;nbsp;&#67;&#x44;&lt;/p&gt;' } },
  ];
  Box.open('aemGlobalBox').set('policies_and_terms_content', { data: { legalScreenByPath: { item: { content } } } });
  contentStore.reloadPage('policiesAndTermsContent');

  expect(eulaHtmlUnescaped()).toBe('<p>Bank’s A & B&nbsp;CD</p>');
});
