import { Keyboard } from 'react-native';

/** Tells how far from the top of the screen the keyboard begins; undefined while it is closed. */
export function watchKeyboardTop(tell: (top: number | undefined) => void): () => void {
  tell(Keyboard.metrics()?.screenY);
  const shown = Keyboard.addListener('keyboardDidShow', ({ endCoordinates }) => tell(endCoordinates.screenY));
  const hidden = Keyboard.addListener('keyboardDidHide', () => tell(undefined));
  return () => {
    shown.remove();
    hidden.remove();
  };
}
