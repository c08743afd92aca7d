import type { ReactNode } from 'react';
import { ContentPlaceholders } from '@/content/placeholders/ContentPlaceholders';
import { brandCommonTexts } from '@/content/tables/brandCommonTexts';
import { brandIconTexts } from '@/content/tables/brandIconTexts';
import { commonTexts } from '@/content/tables/commonTexts';
import { colors } from '@/design-system/theme/colors';
import type { AlertCard } from './CommonAlertCard';
import type { DialogButton } from './DialogButtons';
import {
  missingContactTexts as contact,
  identityExitTexts as identity,
  logOutNoticeTexts as logOut,
  registrationExitTexts as registration,
} from './exitTexts';
import { MessageDialogIconTile } from './MessageDialogIconTile';

/** `close` is the close icon or the system's back; most pages take it as `stay`. */
export type PageExitChoice = 'leave' | 'stay' | 'close';

interface ExitTexts {
  title: string;
  message: string;
  picture?: ReactNode;
  /** The buttons, each with what a screen reader says instead. */
  leave?: readonly [string, string?];
  stay?: readonly [string, string?];
}

const leavingPage = () => ({ title: commonTexts.pageExitDialogTitle, message: commonTexts.pageExitDialogDesc });

const missingContact = () => ({
  title: contact.noPhoneOrEmailBottomSheetDialog,
  message: contact.noPhoneNumberDescriptionText,
  picture: <MessageDialogIconTile color={colors.accentTeal} image={brandIconTexts.noPhoneNumberImage} />,
});

/** What each sheet says before a page or the app is left. */
const sheets = {
  leavePage: (): ExitTexts => ({
    ...leavingPage(),
    leave: [commonTexts.pageExitDialogLeaveCta],
    stay: [commonTexts.pageExitDialogStayCta],
  }),
  leaveSignUp: (): ExitTexts => ({
    ...leavingPage(),
    leave: [registration.fmaPageExitDialogLeaveCta],
    stay: [registration.fmaPageExitDialogStayCta, registration.fmaPageExitDialogStayCtaAccessibility],
  }),
  leaveForgotPassword: (): ExitTexts => ({
    ...leavingPage(),
    leave: [identity.verifyIdPageExitDialogLeaveCta, identity.verifyIdPageExitDialogLeaveCtaAccessibility],
    stay: [identity.verifyIdPageExitDialogStayCta, identity.verifyIdPageExitDialogStayCtaAccessibility],
  }),
  noPhoneNumberOrEmailSignUp: (): ExitTexts => ({ ...missingContact(), leave: [commonTexts.dialogCloseCta] }),
  noPhoneNumberOrEmailForgotPassword: (): ExitTexts => ({
    ...missingContact(),
    leave: [commonTexts.dialogCloseCta, contact.forgotPageCloseCta],
  }),
  redeemLeave: (): ExitTexts => ({
    title: brandCommonTexts.rewardDialogHeaderTitle,
    message: brandCommonTexts.rewardDialogSubHeaderTitle,
    leave: [commonTexts.pageExitDialogLeaveCta],
    stay: [commonTexts.pageExitDialogStayCta],
  }),
  exit: (): ExitTexts => ({ title: logOut.logoutDialogTitle, message: logOut.logoutDialogueDescription }),
  wrongPassword: (): ExitTexts => ({
    title: logOut.logoutDialogTitle,
    message: logOut.wrongPasswordMessageWhileLogout,
  }),
};

export type BaseDialogTemplates = keyof typeof sheets;

/** These two ask nothing. */
export type LogOutReason = 'exit' | 'wrongPassword';

export function exitCard(reason: BaseDialogTemplates): AlertCard<PageExitChoice> {
  const { title, message, leave, stay, picture } = sheets[reason]();
  const buttons: DialogButton<PageExitChoice>[] = [];
  if (leave) buttons.push({ answer: 'leave', label: leave[0], spoken: leave[1] });
  if (stay) buttons.push({ answer: 'stay', label: stay[0], spoken: stay[1], look: 'secondary' });
  return {
    type: 'bottomSheet',
    backdrop: 'leaving',
    title,
    message: ContentPlaceholders.fill(message),
    picture: picture ?? <MessageDialogIconTile color={colors.plum} image={brandIconTexts.iconLeave} />,
    buttons,
    closeAnswer: leave && 'close',
  };
}
