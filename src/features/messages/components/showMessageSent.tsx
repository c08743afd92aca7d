import { MessageDialogIconTile } from '@/components/dialogs/MessageDialogIconTile';
import { showAlertCard } from '@/components/dialogs/showAlertCard';
import { fillText } from '@/content/placeholders/fillValues';
import { SharedDataRepository } from '@/core/account/SharedDataRepository';
import { controllerOf } from '@/core/scopes/useController';
import { insertZeroWidthSpaces } from '@/core/util/formatting/contacts';
import { escapeHtml } from '@/core/util/formatting/html';
import { colors } from '@/design-system/theme/colors';
import { HapticFeedbackHelper } from '@/platform/HapticFeedbackHelper';
import { messageSentTexts as texts } from '../texts/composeTexts';

/** Says that a message has arrived, and where the answer to it will be announced. Close its page first. */
export async function showMessageSent() {
  void HapticFeedbackHelper.play('pulse');
  const email = controllerOf(SharedDataRepository).value?.email.toLowerCase() ?? '';
  const userMail = escapeHtml(insertZeroWidthSpaces(email));
  await showAlertCard({
    title: texts.title,
    picture: <MessageDialogIconTile color={colors.accentTeal} image={picture} />,
    message: `<p>${texts.description}</p><br>${email ? fillText(texts.whereToAnswer, { userMail }) : ''}`,
    buttons: [
      {
        answer: 'done',
        label: texts.done,
        spoken: texts.doneAccessibility,
        testID: 'smcConfirmationDialogDoneButton',
      },
    ],
    closeAnswer: 'done',
    closeLabel: texts.close,
    titleTestID: 'messageSuccessTitleKey',
    messageTestID: 'smcConfirmationDialogDescription',
    closeTestID: 'smcConfirmationDialogCloseIcon',
  });
}

const picture = { url: null, assetPath: 'assets/images/ui_images/mobile_and_message.png' };
