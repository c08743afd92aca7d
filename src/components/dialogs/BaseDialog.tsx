import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { colors } from '@/design-system/theme/colors';
import { EntryBlock } from '../motion/EntryBlock';
import { Backdrop, type BackdropKind } from './Backdrop';
import { DialogHeader, type DialogHeaderProps } from './DialogHeader';

interface BaseDialogProps extends DialogHeaderProps {
  backdrop: BackdropKind;
  /** Scrolls where it is too long for the screen; the title and the buttons stay. */
  children: ReactNode;
  buttons?: ReactNode;
  testID?: string;
}

/** The frame of every dialog: a white card over the tinted page. */
export const BaseDialog = observer(function BaseDialog(props: BaseDialogProps) {
  const { backdrop, children, buttons, testID, ...header } = props;
  const insets = useSafeAreaInsets();
  return (
    <View role="dialog" aria-label={header.title} testID={testID} style={StyleSheet.absoluteFill}>
      <Backdrop kind={backdrop} />
      <View style={[styles.place, { paddingTop: insets.top + 20, paddingBottom: insets.bottom + 20 }]}>
        <EntryBlock style={styles.shrinking}>
          <View style={styles.card}>
            <DialogHeader {...header} />
            <ScrollView style={styles.body}>{children}</ScrollView>
            {buttons ? <View style={styles.buttons}>{buttons}</View> : null}
          </View>
        </EntryBlock>
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  place: { flex: 1, justifyContent: 'center', paddingHorizontal: 28 },
  shrinking: { flexShrink: 1 },
  card: {
    flexShrink: 1,
    paddingHorizontal: 20,
    paddingTop: 20,
    paddingBottom: 30,
    borderRadius: 15,
    backgroundColor: colors.white,
    boxShadow: '0 0 7px 1.5px #A2AAAD',
  },
  body: { flexGrow: 0, flexShrink: 1, marginTop: 14 },
  buttons: { gap: 12, marginTop: 32 },
});
