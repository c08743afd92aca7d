import { observer } from 'mobx-react-lite';
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { BaseDialog } from '@/components/dialogs/BaseDialog';
import { showDialog } from '@/components/dialogs/showDialog';
import { fillHtml } from '@/content/placeholders/fillValues';
import { SharedDataRepository } from '@/core/account/SharedDataRepository';
import { useController } from '@/core/scopes/useController';
import { insertZeroWidthSpaces } from '@/core/util/formatting/contacts';
import { PrimaryButton } from '@/design-system/buttons/DesignButton';
import { DesignHtmlText } from '@/design-system/html/DesignHtmlText';
import { LinkContext } from '@/design-system/html/LinkContext';
import { DesignIcon } from '@/design-system/icons/DesignIcon';
import { ImageSourceView } from '@/design-system/pictures/ImageSourceView';
import { DesignSizeScaling } from '@/design-system/scaling/DesignSizeScaling';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { HapticFeedbackHelper } from '@/platform/HapticFeedbackHelper';
import { lockedCardPicture, cardLockedTexts as texts } from '../texts/cardLockTexts';

/** Says over the whole screen that a card has been locked, and which e-mail address has been told. */
export async function showCardLocked(title: string, isOwn: boolean) {
  void HapticFeedbackHelper.play('heavy');
  const doNext = await showDialog<() => void>(
    close => <CardLockedAlert title={title} isOwn={isOwn} onClose={close} />,
    { backAnswer: nothing },
  );
  doNext?.();
}

const nothing = () => undefined;

const ownCardIsLocked =
  '<p>We sent <strong>{{email}}</strong> an email confirming your card is locked. You will not be able to make purchases with your card until you unlock it.</p>';
const buyerCardIsLocked =
  '<p>We sent <strong>{{email}}</strong> an email confirming their card is locked. They will not be able to make purchases with it until you unlock it.</p>';

interface CardLockedAlertProps {
  title: string;
  /** Not that of an authorized buyer. */
  isOwn: boolean;
  /** Gets what is to be done when the alert has gone. */
  onClose(doNext: () => void): void;
}

const CardLockedAlert = observer(function CardLockedAlert({ title, isOwn, onClose }: CardLockedAlertProps) {
  const { scaledWidth } = DesignSizeScaling;
  const followLink = useContext(LinkContext);
  const address = useController(SharedDataRepository).value?.email.toLowerCase() ?? '';
  const email = insertZeroWidthSpaces(address);
  const close = () => onClose(nothing);
  return (
    <BaseDialog
      backdrop="cardLocked"
      title={title}
      closeLabel={texts.close}
      closeTestID="cardLockedSuccessAlertCloseButton"
      onClose={close}
      buttons={
        <PrimaryButton
          testID="cardLockedSuccessAlertContinueButton"
          aria-label={texts.doneAccessibility}
          onPress={close}
        >
          {texts.done}
        </PrimaryButton>
      }
    >
      <View style={styles.content}>
        <DesignHtmlText
          testID="cardLockSuccessAlertHtmlDescriptionText"
          token="bodyText1"
          html={fillHtml(isOwn ? ownCardIsLocked : buyerCardIsLocked, { email })}
        />
        <ImageSourceView
          source={lockedCardPicture.picture}
          style={{ alignSelf: 'center', width: scaledWidth(150), height: scaledWidth(110) }}
        />
        <EmailNote html={fillHtml(texts.updateEmail, { email })} onLinkTap={href => onClose(() => followLink(href))} />
      </View>
    </BaseDialog>
  );
});

const EmailNote = observer(function EmailNote(props: { html: string; onLinkTap(href: string): void }) {
  const { primary } = useDesignTheme().colors;
  return (
    <View style={[styles.note, { backgroundColor: `${primary}1A` }]}>
      <DesignIcon icon="messages" size={24} color={primary} />
      <View style={styles.words}>
        <DesignHtmlText testID="cardLockSuccessAlertHtmlEmailUpdateText" token="bodyText2" {...props} />
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  content: { gap: 20 },
  note: { flexDirection: 'row', gap: 12, padding: 16, borderRadius: 16 },
  words: { flex: 1 },
});
