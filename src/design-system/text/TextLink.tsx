import { observer } from 'mobx-react-lite';
import { StyleSheet, Text, type TextProps } from 'react-native';
import { useTap } from '../touch/useTap';

/** A part of a text that can be tapped. */
export const TextLink = observer(function TextLink({ onPress, style, ...props }: TextProps & { onPress(): void }) {
  const follow = useTap(onPress);
  // Browsers take the keyboard to it only when told so, and would underline the blank at the end of a line.
  const inBrowsers = {
    tabIndex: 0,
    onKeyDown: (event: KeyboardEvent) => {
      if (event.key !== 'Enter') return;
      // The key would also press the button that has the focus when a dialog has gone.
      event.preventDefault();
      follow();
    },
    style: [styles.link, style, { whiteSpace: 'pre-line' }],
  };
  return <Text role="link" allowFontScaling={false} onPress={follow} {...props} {...(inBrowsers as object)} />;
});

// In a black store its colour is that of the text around it.
const styles = StyleSheet.create({ link: { textDecorationLine: 'underline' } });
