import { observer } from 'mobx-react-lite';
import { type ReactNode, useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { DesignHtmlText } from '@/design-system/html/DesignHtmlText';
import { LinkContext } from '@/design-system/html/LinkContext';
import { BaseDialog, type BaseDialogProps } from './BaseDialog';
import { type DialogButton, DialogButtons } from './DialogButtons';

/** What a message dialog says and asks. */
export interface AlertCard<Answer> extends Omit<BaseDialogProps, 'children' | 'buttons' | 'onClose'> {
  title: string;
  /** May hold HTML: what people have typed goes through `escapeHtml`. */
  message: string;
  /** What a screen reader says instead of it. */
  spokenMessage?: string;
  /** Keeps the paragraphs of the message apart, where its text does not do so by itself. */
  hasMargins?: boolean;
  picture?: ReactNode;
  buttons?: readonly DialogButton<Answer>[];
  /** What the close icon and the system's back answer; without it there is neither. */
  closeAnswer?: Answer;
  /** For dialogs that close when a link of the message is tapped. */
  linkAnswer?(href: string): Answer;
  messageTestID?: string;
}

interface CommonAlertCardProps {
  card: AlertCard<unknown>;
  /** Not needed where nothing is asked. */
  onAnswer?(answer: unknown): void;
}

/** A title, a text and some buttons: what nearly all of our dialogs and sheets are. */
export const CommonAlertCard = observer(function CommonAlertCard({ card, onAnswer }: CommonAlertCardProps) {
  const { message, spokenMessage, hasMargins, messageTestID, picture, buttons, closeAnswer, linkAnswer, ...frame } =
    card;
  const followLink = useContext(LinkContext);
  return (
    <BaseDialog
      // Nothing can get lost in a sheet that only tells or asks.
      closesOutside={!!frame.type}
      {...frame}
      onClose={closeAnswer === undefined ? undefined : () => onAnswer?.(closeAnswer)}
      buttons={buttons?.length ? <DialogButtons buttons={buttons} onAnswer={onAnswer} /> : null}
    >
      {picture ? <View style={styles.picture}>{picture}</View> : null}
      <DesignHtmlText
        testID={messageTestID}
        aria-label={spokenMessage}
        html={message}
        token="bodyText1"
        hasMargins={hasMargins}
        onLinkTap={href => {
          if (linkAnswer) onAnswer?.(linkAnswer(href));
          followLink(href);
        }}
      />
    </BaseDialog>
  );
});

const styles = StyleSheet.create({ picture: { alignItems: 'center', marginBottom: 20 } });
