import type { HostInstance } from 'react-native';

export const moveFocusTo = (view: HostInstance) => view.focus();
