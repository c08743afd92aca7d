import { contentStore } from '@/content/contentStore';
import { Box } from '@/core/storage/Box';
import { fieldIdNotValidError } from './fieldIdNotValidError';

const box = Box.open('aemGlobalBox');

it('follows new words of the bank although the old ones have been read', () => {
  expect(fieldIdNotValidError('SSN')).toBe('Please enter a valid SSN.');

  const text = [{ id: 'field-id-not-valid-error-text', plainText: 'Which {{id}}? Not this {{id}}.' }];
  box.set('common_dialogs_and_errors', { data: { screenByPath: { item: { text } } } });
  contentStore.reloadPage('commonDialogsAndErrors');

  expect(fieldIdNotValidError('SSN')).toBe('Which SSN? Not this SSN.');
});
