import { autorun } from 'mobx';
import { Platform } from 'react-native';
import { startTexts } from './startTexts';

/** Names the browser's tab; on phones the app has its name from the store. */
export function showTitle() {
  if (Platform.OS === 'web') autorun(() => void (document.title = startTexts.appNameText));
}
