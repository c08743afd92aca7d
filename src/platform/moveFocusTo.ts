import { AccessibilityInfo, type HostInstance } from 'react-native';

/** Opens the keyboard for a field, and lets screen readers go on from there. */
export function moveFocusTo(view: HostInstance) {
  view.focus();
  AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
}
