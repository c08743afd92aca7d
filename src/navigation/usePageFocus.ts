import { useRef } from 'react';
import type { View } from 'react-native';

/** Phones say the title of a new page, and begin at its top by themselves. */
export const usePageFocus = (_isOnShow: { get(): boolean }) => useRef<View>(null);
