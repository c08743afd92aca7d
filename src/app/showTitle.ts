import { autorun } from 'mobx';
import { Platform } from 'react-native';
import { pageTexts, text } from '@/content/pageTexts';

const texts = pageTexts('secureHomePage', { appNameText: text('app-name-text', 'Tessel Mobile') });

/** Names the browser's tab; on phones the app has its name from the store. */
export function showTitle() {
  if (Platform.OS === 'web') autorun(() => void (document.title = texts.appNameText));
}
