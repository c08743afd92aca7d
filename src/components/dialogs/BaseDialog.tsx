import { observer } from 'mobx-react-lite';
import { KeyboardAvoidingView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useAnnouncement } from '@/platform/useAnnouncement';
import { Backdrop, type BackdropKind } from './Backdrop';
import { DialogCard, type DialogCardProps } from './DialogCard';

export interface BaseDialogProps extends DialogCardProps {
  /** Stands on the lower edge of the screen instead of in its middle; a wide sheet reaches its sides, too. */
  type?: 'bottomSheet' | 'wideSheet';
  backdrop?: BackdropKind;
  /** Its name for screen readers, where it has no title. */
  'aria-label'?: string;
  /** A tap above or below the card closes it, too, and so does a swipe down on the title of a sheet. */
  closesOutside?: boolean;
  testID?: string;
}

/** The frame of every dialog and sheet: a white card over the tinted page. Open it with `showDialog`. */
export const BaseDialog = observer(function BaseDialog(props: BaseDialogProps) {
  const { type, backdrop = 'sheet', closesOutside, testID, ...others } = props;
  const { 'aria-label': label = props.title, ...card } = others;
  const insets = useSafeAreaInsets();
  useAnnouncement(label);
  const close = closesOutside ? card.onClose : undefined;
  return (
    <View role="dialog" aria-modal tabIndex={-1} aria-label={label} testID={testID} style={styles.dialog}>
      <Backdrop kind={backdrop} onPress={close} />
      <KeyboardAvoidingView behavior="padding" style={styles.filling}>
        <View
          style={[
            styles.place,
            { paddingTop: insets.top + 20 },
            type ? styles.atBottom : { paddingBottom: insets.bottom + 20 },
          ]}
        >
          <DialogCard
            {...card}
            onSwipeDown={type ? close : undefined}
            style={[type !== 'wideSheet' && styles.narrow, type && [styles.sheet, { paddingBottom: insets.bottom }]]}
          />
        </View>
      </KeyboardAvoidingView>
    </View>
  );
});

const styles = StyleSheet.create({
  // It has the focus when it opens, which need not be seen.
  dialog: { ...StyleSheet.absoluteFill, outlineColor: 'transparent' },
  filling: { flex: 1, pointerEvents: 'box-none' },
  place: { flex: 1, justifyContent: 'center', pointerEvents: 'box-none' },
  atBottom: { justifyContent: 'flex-end' },
  // Its sides belong to it: a thumb that scrolls there closes nothing.
  narrow: { marginHorizontal: 28 },
  sheet: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
});
