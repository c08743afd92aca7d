import { AccessibilityInfo } from 'react-native';

/** Lets a screen reader say something, after whatever it is still saying. */
export function announce(text: string) {
  AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
}
