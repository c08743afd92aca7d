import { pageTexts, text } from '@/content/pageTexts';

export const startTexts = pageTexts('secureHomePage', {
  appNameText: text('app-name-text', 'Tessel Mobile'),
});
