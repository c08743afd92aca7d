/*
 * Icons for the signed-in brand's screens. The spokenImage entries carry words for a screen
 * reader, while the image entries carry the path of a bundled picture, so the second argument
 * means something different in each.
 */
import { image, pageTexts, spokenImage } from '../pageTexts';

export const brandIconTexts = pageTexts('brandSpecficCommonIcons', {
  iconBack: spokenImage('icon-back', 'Return to previous screen'),
  iconClose: spokenImage('icon-close', 'Close out of this message'),
  iconArrowDown: spokenImage('icon-arrow-down', 'Select an account to make a payment'),
  iconCamera: spokenImage('icon-camera', "Select to activate your device's camera"),
  noPhoneNumberImage: image('no-phone-number-image', 'assets/images/ui_images/mobile_and_message.png'),
  iconLeave: image('icon-leave', 'assets/images/ui_images/leave.png'),
  iconPolygon: image('icon-polygon', 'assets/images/ui_images/polygon.png'),
});
