import { observer } from 'mobx-react-lite';
import { Text, type TextProps } from 'react-native';

/** A part of a text that can be tapped. */
export const TextLink = observer(function TextLink({ onPress, ...props }: TextProps & { onPress(): void }) {
  // Browsers take the keyboard to it only when told so.
  const forKeyboards = { tabIndex: 0, onKeyDown: (event: { key?: string }) => event.key === 'Enter' && onPress() };
  return <Text role="link" allowFontScaling={false} onPress={onPress} {...(forKeyboards as object)} {...props} />;
});
