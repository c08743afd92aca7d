import { observer } from 'mobx-react-lite';
import { type RefObject, useContext, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTrackedPage } from '@/analytics/useTrackedPage';
import { Form } from '@/components/fields/Form';
import { BackIconButton } from '@/components/frames/HeaderRow';
import { PageScrollContext } from '@/components/frames/PageScroll';
import { SettingsBackgroundPage } from '@/components/frames/SettingsBackgroundPage';
import { FailureNotice } from '@/components/loader/FailureNotice';
import { FetchedPart } from '@/components/loader/FetchedPart';
import { technicalGlitch } from '@/core/network/ApiFailure';
import { ActionIconButton } from '@/design-system/buttons/ActionIconButton';
import { AppText } from '@/design-system/text/AppText';
import type { MessageDetailRouteArgs } from '@/navigation/destinations/SecureMessageRoutes';
import type { PageProps } from '@/navigation/Route';
import { useLeaveQuestion } from '@/navigation/useLeaveQuestion';
import { MessageCard } from '../components/MessageCard';
import { MessageForm } from '../components/MessageForm';
import type { ComposeMessageController } from '../controllers/ComposeMessageController';
import { MessageDetailController } from '../controllers/MessageDetailController';
import { replyTexts, messageDetailTexts as texts } from '../texts/messageDetailTexts';

/** What the cardholder and the bank have written about one matter, and the way to answer. */
export const MessageDetailPage = observer(function MessageDetailPage({ extra }: PageProps<MessageDetailRouteArgs>) {
  const { threadId, messageIds = [] } = extra;
  const [thread] = useState(() => new MessageDetailController({ threadId, messageIds }));
  const { conversation, reply } = thread;
  const top = useRef<View>(null);
  const leave = useLeaveQuestion(thread, thread.giveUpReply);
  useTrackedPage('Secure Message Center', { loggedIn: true });
  return (
    <Form refusals={reply?.form.refusals ?? 0}>
      <SettingsBackgroundPage
        header={
          <View ref={top} style={styles.header}>
            <BackIconButton testID="smcDetailBackBut" aria-label={texts.back} onPress={leave} />
            {conversation.value && !reply ? (
              <ActionIconButton
                testID="isDeleteButton"
                icon="trash"
                size={24}
                aria-label={texts.delete}
                onPress={thread.delete}
              />
            ) : null}
          </View>
        }
      >
        <View>
          <AppText token="bodyText2">{texts.heading}</AppText>
          <AppText role="heading" token="headline6">
            {reply ? thread.replySubject : thread.subject}
          </AppText>
        </View>
        {reply ? <ReplyForm reply={reply} pageTop={top} onCancel={thread.closeReply} /> : null}
        {messageIds.length > 0 ? (
          <FetchedPart of={conversation}>
            {messages => (
              <View style={styles.messages}>
                {messages.map((message, index) => (
                  <MessageCard
                    key={message.messageHeader.messageId}
                    message={message}
                    isNewest={index === 0}
                    onReply={index === 0 && !reply ? thread.startReply : undefined}
                  />
                ))}
              </View>
            )}
          </FetchedPart>
        ) : (
          // The bank has listed the conversation without its messages.
          <FailureNotice>{technicalGlitch}</FailureNotice>
        )}
      </SettingsBackgroundPage>
    </Form>
  );
});

interface ReplyFormProps {
  reply: ComposeMessageController;
  pageTop: RefObject<View | null>;
  onCancel(): void;
}

/** Stands above the conversation, and takes people there from the end of a long message. */
const ReplyForm = observer(function ReplyForm({ reply, pageTop, onCancel }: ReplyFormProps) {
  const pageScroll = useContext(PageScrollContext);
  useEffect(() => pageScroll?.raise(pageTop.current), [pageScroll, pageTop]);
  return (
    <MessageForm
      draft={reply}
      texts={replyTexts}
      onCancel={onCancel}
      fieldTestID="smcDetailTextField"
      sendTestID="smcContinueReplyButton"
    />
  );
});

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  messages: { gap: 25 },
});
