import { observer } from 'mobx-react-lite';
import { type ReactNode, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors } from '@/design-system/theme/colors';
import { keepFocus } from '../fields/keepFocus';
import { PageScroll, PageScrollContext } from '../frames/PageScroll';
import { EdgeFadeScrollWrapper } from '../lists/EdgeFadeScrollWrapper';
import { EntryBlock } from '../motion/EntryBlock';
import { DialogHeader, type DialogHeaderProps } from './DialogHeader';
import { useSwipeDown } from './useSwipeDown';

export interface DialogCardProps extends DialogHeaderProps {
  /** Scrolls where there is no room for all of it; the title and the buttons stay. */
  children?: ReactNode;
  /** The buttons, one below the other. */
  buttons?: ReactNode;
}

interface DialogCardFrame {
  style?: StyleProp<ViewStyle>;
  /** Closes a sheet that is pushed away by its title. */
  onSwipeDown?(): void;
}

/** The white card of dialogs, sheets and bubbles. It comes in with them and is never higher than its place. */
export const DialogCard = observer(function DialogCard(props: DialogCardProps & DialogCardFrame) {
  const { children, buttons, style, onSwipeDown, ...header } = props;
  const [scroll] = useState(() => new PageScroll());
  const { translateY, panHandlers } = useSwipeDown(onSwipeDown);
  return (
    <EntryBlock style={styles.shrinking}>
      <Animated.View style={[styles.card, style, { transform: [{ translateY }] }]}>
        {/* What a field shows only while it is in use can move the close icon away before the tap. */}
        <View {...keepFocus} style={header.title ? styles.header : styles.floatingHeader}>
          <DialogHeader {...header} panHandlers={panHandlers} />
        </View>
        <EdgeFadeScrollWrapper
          {...scroll.connection}
          keyboardShouldPersistTaps="handled"
          style={styles.body}
          contentContainerStyle={styles.content}
        >
          <PageScrollContext value={scroll}>{children}</PageScrollContext>
        </EdgeFadeScrollWrapper>
        {buttons ? <View style={styles.buttons}>{buttons}</View> : null}
      </Animated.View>
    </EntryBlock>
  );
});

const styles = StyleSheet.create({
  shrinking: { flexShrink: 1 },
  card: {
    flexShrink: 1,
    paddingTop: 20,
    borderRadius: 15,
    backgroundColor: colors.white,
    boxShadow: '0 8px 28px rgba(19, 41, 75, 0.24)',
  },
  header: { paddingHorizontal: 20, paddingBottom: 14 },
  // Beside what is told without a title.
  floatingHeader: { position: 'absolute', top: 20, right: 20, zIndex: 1 },
  // What fades out at the end keeps to the corners of the card.
  body: { borderRadius: 15, overflow: 'hidden' },
  content: { paddingHorizontal: 20, paddingBottom: 20 },
  buttons: { gap: 12, marginTop: 8, marginBottom: 30, paddingHorizontal: 20 },
});
