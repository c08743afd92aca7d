import { observer } from 'mobx-react-lite';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { stripHtml } from '@/core/util/formatting/html';
import { DesignHtmlText } from '@/design-system/html/DesignHtmlText';
import { screenSize } from '@/design-system/scaling/screenSize';
import { useAnnouncement } from '@/platform/useAnnouncement';
import { Backdrop } from '../dialogs/Backdrop';
import { DialogCard } from '../dialogs/DialogCard';
import { showDialog } from '../dialogs/showDialog';

/** Explains something in a bubble that a tap anywhere closes; the promise settles when it has gone. */
export async function showToolTip(toolTip: ToolTip) {
  const close = 'close';
  await showDialog(answer => <ToolTipPage {...toolTip} onClose={() => answer(close)} />, {
    name: 'Tool Tip',
    backAnswer: close,
  });
}

export interface ToolTip {
  title?: string;
  /** May hold HTML. */
  message: string;
  /** What a screen reader says for the close icon. */
  closeLabel?: string;
  /** Leaves the page around the bubble as it is, as for a day of a calendar. */
  isPageClear?: boolean;
  /** Where on the screen the bubble ends, for one that must not cover what lies below. */
  endsAt?: number;
}

/** A white bubble over the tinted page. */
const ToolTipPage = observer(function ToolTipPage(props: ToolTip & { onClose(): void }) {
  const { message, endsAt, isPageClear, ...header } = props;
  const { height } = screenSize;
  const insets = useSafeAreaInsets();
  const label = header.title ?? stripHtml(message);
  useAnnouncement(label);
  const place: ViewStyle =
    endsAt === undefined
      ? { paddingTop: height * 0.3, paddingBottom: insets.bottom + 20 }
      : { paddingTop: insets.top + 20, paddingBottom: height - endsAt, justifyContent: 'flex-end' };
  return (
    <View role="dialog" aria-modal tabIndex={-1} aria-label={label} style={styles.page}>
      <Backdrop kind={isPageClear ? 'clear' : 'toolTip'} onPress={header.onClose} />
      <View style={[styles.place, place]}>
        <DialogCard {...header}>
          <View testID="toolTipKey1" style={header.title ? undefined : styles.besideClose}>
            <DesignHtmlText html={message} token="bodyText1" />
          </View>
        </DialogCard>
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  page: { ...StyleSheet.absoluteFill, outlineColor: 'transparent' },
  besideClose: { paddingRight: 40 },
  place: { flex: 1, paddingHorizontal: 28, pointerEvents: 'box-none' },
});
