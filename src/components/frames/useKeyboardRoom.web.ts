/*
 * Gives the content a bottom margin as tall as the window below the keyboard's top.
 */
import { useKeyboardTop } from '../fields/useKeyboardTop';

export const useKeyboardRoom = () =>
  ({ minHeight: '100%', marginBottom: window.innerHeight - useKeyboardTop() }) as const;
