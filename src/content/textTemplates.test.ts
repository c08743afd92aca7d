/*
 * Checks that texts follow content put into the storage box once the page is reloaded, and that
 * legal HTML is unescaped exactly once. Both tests write to one shared box, under different keys.
 */
import { Box } from '@/core/storage/Box';
import { contentStore } from './contentStore';
import { eulaHtmlUnescaped } from './legalTexts';
import { fieldIdNotValidError } from './textTemplates';

const box = Box.open('aemGlobalBox');

it('follows new words of the bank although the old ones have been read', () => {
  expect(fieldIdNotValidError('SSN')).toBe('Please enter a valid SSN.');

  const text = [{ id: 'field-id-not-valid-error-text', plainText: 'Which {{id}}? Not this {{id}}.' }];
  box.set('common_dialogs_and_errors', { data: { screenByPath: { item: { text } } } });
  contentStore.reloadPage('commonDialogsAndErrors');

  expect(fieldIdNotValidError('SSN')).toBe('Which SSN? Not this SSN.');
});

it('takes one layer of escapes off legal texts', () => {
  expect(eulaHtmlUnescaped()).toContain('“Privacy Policies & Terms.”');

  const content = [
    { id: 'eula', version: '2', body: { html: '&lt;p&gt;Bank&rsquo;s A & B&amp;nbsp;&#67;&#x44;&lt;/p&gt;' } },
  ];
  box.set('policies_and_terms_content', { data: { legalScreenByPath: { item: { content } } } });
  contentStore.reloadPage('policiesAndTermsContent');

  // A single pass turns &amp;nbsp; into &nbsp; and stops there; a second would lose that entity.
  // The bare & stays, and &#67;&#x44; gives CD.
  expect(eulaHtmlUnescaped()).toBe('<p>Bank’s A & B&nbsp;CD</p>');
});
