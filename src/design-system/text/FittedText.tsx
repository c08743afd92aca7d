import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { AppText, type AppTextProps } from './AppText';

/** One line in the middle, which becomes smaller where there is no room for it. */
export const FittedText = observer(function FittedText({ style, ...props }: AppTextProps) {
  return <AppText numberOfLines={1} adjustsFontSizeToFit {...props} style={[styles.line, style]} />;
});

const styles = StyleSheet.create({
  // A fixed line height does not shrink with the font: where rounding leaves a hair too little, iPhones shrink it to nothing.
  line: { lineHeight: undefined, includeFontPadding: false, textAlign: 'center' },
});
