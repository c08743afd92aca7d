/*
 * Ties the background picture of the settings frame to its content key and image path.
 */
import { image, pageTexts } from '@/content/pageTexts';

export const settingsFrameTexts = pageTexts('accountSettingMainPage', {
  accountSettingBackgroundContentImage: image(
    'account-setting-background-content-image',
    'assets/images/ui_images/bg_account_settings_level_3.png',
  ),
});
