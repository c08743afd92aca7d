import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { UnreadCountBadge } from '@/components/indicators/UnreadCountBadge';
import { fillText } from '@/content/placeholders/fillValues';
import { useController } from '@/core/scopes/useController';
import { DesignIcon } from '@/design-system/icons/DesignIcon';
import { AppText } from '@/design-system/text/AppText';
import { TapArea } from '@/design-system/touch/TapArea';
import { touchSlop } from '@/design-system/touch/touchSlop';
import { BottomBarController } from '@/navigation/shell/BottomBarController';
import type { SecureMessageCenterController } from '../controllers/SecureMessageCenterController';
import { SecureMessages } from '../data/secureMessages';
import { messageCenterTexts as texts } from '../texts/messageCenterTexts';

/** Above the conversations: how many wait to be read, and the way to delete some. */
export const MessageListHeader = observer(function MessageListHeader(props: { center: SecureMessageCenterController }) {
  const { unreadMessageCount } = useController(BottomBarController);
  const hasMessages = useController(SecureMessages).value?.length;
  return (
    <View style={styles.row}>
      <AppText role="heading" aria-level={2} token="bodyText2" weight={700}>
        {texts.listTitle}
      </AppText>
      {unreadMessageCount > 0 ? (
        <UnreadCountBadge count={unreadMessageCount} spokenTemplate={texts.unreadCount} />
      ) : null}
      <View style={styles.filling} />
      {hasMessages ? <SelectionButton {...props} /> : null}
    </View>
  );
});

/** "Select", then "Done" until something is chosen, then "Delete (2)". */
const SelectionButton = observer(function SelectionButton({ center }: { center: SecureMessageCenterController }) {
  const { isSelecting, selected, setSelecting, deleteSelected } = center;
  const count = selected.length;
  return (
    <TapArea
      testID="smcDeleteButton"
      step={isSelecting}
      aria-label={isSelecting ? undefined : texts.selectAccessibility}
      hitSlop={touchSlop(28, 17)}
      style={styles.button}
      onPress={() => (count > 0 ? deleteSelected() : setSelecting(!isSelecting))}
    >
      <AppText token="bodyText2" weight={700} style={styles.underlined}>
        {count > 0 ? fillText(texts.deleteSelected, { count }) : isSelecting ? texts.done : texts.select}
      </AppText>
      {count > 0 ? <DesignIcon icon="trash" size={20} /> : null}
    </TapArea>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 24 },
  filling: { flex: 1 },
  button: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  underlined: { textDecorationLine: 'underline' },
});
