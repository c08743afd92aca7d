import { observer } from 'mobx-react-lite';
import { useRef } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { AppText } from '@/design-system/text/AppText';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { useWrongField } from './Form';
import { spokenErrorText } from './spokenTexts';

interface FormErrorProps {
  /** Undefined while nothing is wrong. Among the parts of a page leave it out then: each has a gap around it. */
  children: string | undefined;
  style?: StyleProp<TextStyle>;
  testID?: string;
}

/** Says what is missing where nothing is typed, as a tick or a choice. The `Form` around it leads here. */
export const FormError = observer(function FormError({ children, style, testID }: FormErrorProps) {
  const { error } = useDesignTheme().colors;
  const view = useRef<View>(null);
  useWrongField(view, children !== undefined);
  if (children === undefined) return null;
  return (
    <View
      ref={view}
      accessible
      tabIndex={-1}
      role="alert"
      aria-label={spokenErrorText(children)}
      testID={testID}
      style={styles.place}
    >
      <AppText token="bodyText2" color={error} style={style}>
        {children}
      </AppText>
    </View>
  );
});

const styles = StyleSheet.create({
  // Browsers draw their usual one partly in white, whatever its colour.
  place: { outlineStyle: 'solid', outlineColor: 'transparent' },
});
