import { observer } from 'mobx-react-lite';
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { WhiteCard } from '@/components/frames/WhiteCard';
import { OptionalReplayMask } from '@/components/replay/OptionalReplayMask';
import { image, pageTexts } from '@/content/pageTexts';
import { formatEasternTimestamp } from '@/core/util/dates/dateTexts';
import { spokenDigits } from '@/core/util/formatting/speech';
import { PrimaryButton, TertiaryButton } from '@/design-system/buttons/DesignButton';
import { DesignHtmlText } from '@/design-system/html/DesignHtmlText';
import { LinkContext } from '@/design-system/html/LinkContext';
import { ImageSourceView } from '@/design-system/pictures/ImageSourceView';
import { AppText } from '@/design-system/text/AppText';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { TapArea } from '@/design-system/touch/TapArea';
import { openAttachment, openEmbeddedDocument, openLink } from '../controllers/openDocument';
import type { MessageAttachment, MessageDetailEntry } from '../data/conversation';
import { messageSentTexts } from '../texts/composeTexts';
import { messageDetailTexts as texts } from '../texts/messageDetailTexts';

const iconTexts = pageTexts('loginPage', {
  bankIcon: image('login-coin-icon', 'assets/images/icons/icon_coin_login.png'),
});

interface MessageCardProps {
  message: MessageDetailEntry;
  isNewest: boolean;
  /** Leads to an answer; undefined where there is none or somebody writes it already. */
  onReply?(): void;
}

/** One message of a conversation, with what came along. */
export const MessageCard = observer(function MessageCard({ message, isNewest, onReply }: MessageCardProps) {
  const { messageHeader, messageBody, attachments } = message;
  const { messageId, to, from, createTimeStamp } = messageHeader;
  const { content, embeddedDocument } = messageBody;
  const followLink = useContext(LinkContext);
  const isOwn = from === 'You';
  return (
    <View style={styles.message}>
      {isOwn ? null : <ImageSourceView source={iconTexts.bankIcon} style={styles.bankIcon} />}
      <OptionalReplayMask mask>
        <WhiteCard style={isOwn ? (isNewest ? styles.ownNewest : styles.own) : styles.ofBank}>
          <View>
            <Fact label={texts.messageId} spoken={spokenDigits(messageId)}>
              {messageId}
            </Fact>
            <Fact label={texts.to}>{to}</Fact>
            <Fact label={texts.from}>{from}</Fact>
            <Fact label={texts.date}>{formatEasternTimestamp(createTimeStamp)}</Fact>
          </View>
          <DesignHtmlText html={content} token="bodyText1" hasMargins onLinkTap={href => openLink(href, followLink)} />
          {embeddedDocument ? (
            <TertiaryButton
              testID="smcViewEmbeddedDocumentLink"
              onPress={() => openEmbeddedDocument(embeddedDocument.documentId)}
            >
              {embeddedDocument.displayText}
            </TertiaryButton>
          ) : null}
          {attachments.length > 0 ? (
            <View>
              {attachments.map(attachment => (
                <AttachmentRow key={attachment.attachmentId} attachment={attachment} />
              ))}
            </View>
          ) : null}
          {onReply ? (
            <PrimaryButton testID="smcReplyKey" aria-label={texts.replyAccessibility} onPress={onReply}>
              {texts.reply}
            </PrimaryButton>
          ) : null}
        </WhiteCard>
      </OptionalReplayMask>
      {isOwn && isNewest ? (
        <AppText token="bodyText2" style={styles.note}>
          {messageSentTexts.description}
        </AppText>
      ) : null}
    </View>
  );
});

const Fact = observer(function Fact(props: { label: string; children: string; spoken?: string }) {
  const { label, children, spoken = children } = props;
  return (
    <AppText token="bodyText2" letterSpacing={0} aria-label={`${label} ${spoken}`}>
      {`${label} ${children}`}
    </AppText>
  );
});

const AttachmentRow = observer(function AttachmentRow({ attachment }: { attachment: MessageAttachment }) {
  const { accent } = useDesignTheme().colors;
  const { fileName } = attachment;
  return (
    <TapArea
      testID="smcDetailDownload"
      aria-label={`${fileName}. ${texts.openAttachment}`}
      style={styles.attachment}
      onPress={() => openAttachment(attachment)}
    >
      <ImageSourceView source={texts.attachmentIcon} tint={accent} style={styles.clip} />
      <AppText token="bodyText2" weight={700} color={accent} style={styles.fileName}>
        {fileName}
      </AppText>
    </TapArea>
  );
});

const styles = StyleSheet.create({
  message: { gap: 10 },
  bankIcon: { width: 28, height: 28 },
  // Speech bubbles: one corner points to who speaks.
  ofBank: { borderTopLeftRadius: 0 },
  own: { borderTopRightRadius: 0 },
  ownNewest: { borderBottomRightRadius: 0 },
  attachment: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44, paddingVertical: 6 },
  clip: { width: 16, height: 16 },
  // A long name without blanks would not wrap in the browser.
  fileName: { flexShrink: 1, minWidth: 0 },
  note: { textAlign: 'center' },
});
