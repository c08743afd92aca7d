import { observer } from 'mobx-react-lite';
import { type ReactNode, useState } from 'react';
import { KeyboardAvoidingView, Platform, ScrollView, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { PageScroll, PageScrollContext } from './PageScroll';

/** Scrolls a whole page and keeps the field in use clear of the keyboard. `PageFrame` has one already. */
export const PageScrollView = observer(function PageScrollView(props: {
  children: ReactNode;
  contentStyle?: StyleProp<ViewStyle>;
}) {
  const [scroll] = useState(() => new PageScroll());
  return (
    // On iOS the scroll view makes room for the keyboard by itself.
    <KeyboardAvoidingView behavior="padding" enabled={Platform.OS === 'android'} style={styles.filling}>
      <ScrollView
        {...scroll.connection}
        automaticallyAdjustKeyboardInsets
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[styles.content, props.contentStyle]}
      >
        <PageScrollContext value={scroll}>{props.children}</PageScrollContext>
      </ScrollView>
    </KeyboardAvoidingView>
  );
});

const styles = StyleSheet.create({
  filling: { flex: 1 },
  content: { flexGrow: 1 },
});
