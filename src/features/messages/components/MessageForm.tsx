import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { View } from 'react-native';
import { TextBox } from '@/components/fields/TextBox';
import { fillText } from '@/content/placeholders/fillValues';
import { LocalStorageService } from '@/core/storage/LocalStorageService';
import { PrimaryButton, SecondaryButton } from '@/design-system/buttons/DesignButton';
import { TwoButtonColumn } from '@/design-system/buttons/TwoButtonColumn';
import { AppText } from '@/design-system/text/AppText';
import { router } from '@/navigation/Router';
import { useOnShow } from '@/navigation/useOnShow';
import { announce } from '@/platform/announce';
import type { ComposeMessageController } from '../controllers/ComposeMessageController';
import { clearComposeAlerts } from '../controllers/composeAlerts';
import { composeTexts } from '../texts/composeTexts';
import { AttachmentArea } from './AttachmentArea';
import { showMessageSent } from './showMessageSent';

interface MessageFormProps {
  draft: ComposeMessageController;
  /** Those that differ between a new message and an answer. */
  texts: {
    yourMessage: string;
    charactersRemaining: string;
    send: string;
    sendAccessibility: string;
    cancel: string;
    cancelAccessibility?: string;
  };
  onCancel(): void;
  fieldTestID: string;
  sendTestID: string;
}

/** Where a message is written and sent, new or as an answer. Once the bank has it, the page closes. */
export const MessageForm = observer(function MessageForm(props: MessageFormProps) {
  const { draft, texts, onCancel, fieldTestID, sendTestID } = props;
  const { values, errors, change } = draft.form;
  const { content } = values;
  const { secMsgBodyCharLimit } = LocalStorageService.readClientCapabilities();
  const remaining = secMsgBodyCharLimit - content.length;
  useSpokenCount(remaining, content !== '');
  // What is wrong stands above the page until it is mended or left.
  const isFine = Object.keys(errors).length === 0;
  useEffect(() => (isFine ? undefined : clearComposeAlerts), [isFine]);
  useOnShow(() => clearComposeAlerts);

  const send = async () => {
    if (!(await draft.send())) return;
    router.pop();
    void showMessageSent();
  };
  return (
    <View style={{ gap: 24 }}>
      <View>
        <TextBox
          testID={fieldTestID}
          label={texts.yourMessage}
          aria-label={content ? texts.yourMessage : composeTexts.enterMessageAccessibility}
          hint={composeTexts.enterMessage}
          maxLength={secMsgBodyCharLimit}
          hasError={errors.content !== undefined}
          value={content}
          onChangeText={typed => change({ content: typed })}
        />
        <AppText token="bodyText2" style={{ marginTop: 6, paddingHorizontal: 11 }}>
          {`${remaining} ${texts.charactersRemaining}`}
        </AppText>
      </View>
      <AttachmentArea draft={draft} />
      <TwoButtonColumn>
        <PrimaryButton testID={sendTestID} aria-label={texts.sendAccessibility} onPress={send}>
          {texts.send}
        </PrimaryButton>
        <SecondaryButton testID="fupCancelKey" aria-label={texts.cancelAccessibility} onPress={onCancel}>
          {texts.cancel}
        </SecondaryButton>
      </TwoButtonColumn>
    </View>
  );
});

/** Says how much room is left, when somebody pauses. */
function useSpokenCount(remaining: number, hasBegun: boolean) {
  useEffect(() => {
    if (!hasBegun) return;
    const say = () => announce(fillText(composeTexts.spokenCharactersRemaining, { charactersCount: remaining }));
    const timer = setTimeout(say, 1000);
    return () => clearTimeout(timer);
  }, [remaining, hasBegun]);
}
