import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { WhiteCard } from '@/components/frames/WhiteCard';
import { fillText } from '@/content/placeholders/fillValues';
import { formatMessageTimestamp } from '@/core/util/dates/dateTexts';
import { DesignIcon } from '@/design-system/icons/DesignIcon';
import { ImageSourceView } from '@/design-system/pictures/ImageSourceView';
import { AppText } from '@/design-system/text/AppText';
import { colors } from '@/design-system/theme/colors';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { TapArea } from '@/design-system/touch/TapArea';
import type { SecureMessage } from '../data/secureMessages';
import { messageCenterTexts as texts } from '../texts/messageCenterTexts';

interface MessageRowProps {
  message: SecureMessage;
  /** Undefined unless people choose what to delete. */
  isSelected?: boolean;
  onPress(): void;
}

/** One conversation: what it is about, and who has written last. It is bold until that has been read. */
export const MessageRow = observer(function MessageRow({ message, isSelected, onPress }: MessageRowProps) {
  const { subject, from, createTimeStamp, read } = message;
  const { primary } = useDesignTheme().colors;
  const isSelecting = isSelected !== undefined;
  const look = { weight: read ? 400 : 700, letterSpacing: 0 } as const;
  return (
    <TapArea
      {...(isSelecting && { role: 'checkbox', 'aria-checked': isSelected })}
      testID={isSelecting ? 'customCheckBox' : 'smcMessageItem'}
      onPress={onPress}
    >
      <WhiteCard style={styles.card}>
        {isSelecting ? (
          <DesignIcon icon={isSelected ? 'checkboxChecked' : 'checkboxUnchecked'} size={24} color={primary} />
        ) : read ? (
          <ImageSourceView source={texts.readIcon} style={styles.readIcon} />
        ) : (
          <DesignIcon icon="messages" size={20} color={primary} label="Unread" />
        )}
        <View style={styles.words}>
          <View style={styles.line}>
            <AppText {...look} token="bodyText1" numberOfLines={2} style={styles.filling}>
              {subject}
            </AppText>
            <AppText {...look} token="bodyText2">
              {formatMessageTimestamp(createTimeStamp, texts.yesterday)}
            </AppText>
          </View>
          <View style={styles.line}>
            <AppText {...look} token="bodyText2" numberOfLines={1} style={styles.filling}>
              {fillText(texts.from, { sender: from })}
            </AppText>
            {isSelecting ? null : <DesignIcon icon="right" size={16} color={primary} />}
          </View>
          {texts.openMessage && !isSelecting ? (
            <AppText token="bodyText2" letterSpacing={0} numberOfLines={2} color={colors.textGrey}>
              {texts.openMessage}
            </AppText>
          ) : null}
        </View>
      </WhiteCard>
    </TapArea>
  );
});

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'flex-start', paddingHorizontal: 14, paddingVertical: 14 },
  readIcon: { width: 20, height: 20 },
  words: { flex: 1, gap: 2 },
  line: { flexDirection: 'row', gap: 8 },
  filling: { flex: 1 },
});
