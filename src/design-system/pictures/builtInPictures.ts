const coin = require('./artwork/coin.svg');
const groundDark = require('./artwork/ground-dark.svg');
const groundLight = require('./artwork/ground-light.svg');
const guilloche = require('./artwork/guilloche.svg');
const sceneLeave = require('./artwork/scene-leave.svg');
const sceneMessage = require('./artwork/scene-message.svg');
const sceneShieldCheck = require('./artwork/scene-shield-check.svg');
const tile = require('./artwork/tile.svg');
const waves = require('./artwork/waves.svg');

const icons = {
  'Paperclip.png': require('./artwork/paperclip.svg'),
  'apple_logo.png': require('./artwork/wallet.svg'),
  'icon-red-alert-immediate-action-required.png': require('./artwork/badge-alert-red.svg'),
  'icon_account_vantel_close_logo.png': require('./artwork/scene-shield-close.svg'),
  'icon_alert_action_required.png': require('./artwork/badge-alert-purple.svg'),
  'icon_alert_balance_transfer.png': require('./artwork/badge-transfer.svg'),
  'icon_alert_general.png': require('./artwork/badge-info.svg'),
  'icon_alert_immediate_action_required.png': require('./artwork/badge-alert-amber.svg'),
  'icon_circle_arrow_up.png': require('./artwork/arrow-up-circle.svg'),
  'icon_coin.png': coin,
  'icon_coin_login.png': coin,
  'icon_due_date.png': require('./artwork/scene-calendar.svg'),
  'icon_enroll_account_vantel_logo.png': sceneShieldCheck,
  'icon_msg_read.png': require('./artwork/envelope-open.svg'),
  'icon_multi_brand_close.png': require('./artwork/close.svg'),
  'icon_rewards_certificate_bg.png': guilloche,
  'identityaccessmanagement_waiting_screen_step_1_icon.png': sceneMessage,
  'identityaccessmanagement_waiting_screen_step_2_icon.png': require('./artwork/scene-link.svg'),
  'identityaccessmanagement_waiting_screen_step_3_icon.png': require('./artwork/scene-return.svg'),
  'logout_icon.png': sceneLeave,
  'multi_brand_info_eclipse.png': require('./artwork/badge-plain.svg'),
};

const uiImages = {
  'account_vantel_tile_bg.png': guilloche,
  'app_switcher.png': require('./artwork/cover.svg'),
  'auto_pay_film.png': tile,
  'background_current_reward.png': tile,
  'background_divider_for_promos.png': tile,
  'background_multi_brand_info.png': groundLight,
  'balance_transfer_tessel_bg.png': tile,
  'bg_account_settings_level_1.png': groundDark,
  'bg_account_settings_level_3.png': groundDark,
  'bg_home_bottom.png': tile,
  'bg_login_full.png': groundDark,
  'bg_paperless_tile_zqm.png': tile,
  'bg_payments_info.png': groundLight,
  'bg_promo_plans.png': groundLight,
  'bg_selection_screen.png': groundLight,
  'bg_transactions_statements.png': groundLight,
  'billpay_options_bg.png': tile,
  'calculate_bg_shadow.png': require('./artwork/shadow.svg'),
  'card-animation.png': require('./artwork/card.svg'),
  'curved_background.png': require('./artwork/band.svg'),
  'dashBoardBG.png': groundLight,
  'eula_background.png': groundLight,
  'fireworks.png': require('./artwork/scene-fireworks.svg'),
  'guilloche_wave_optimized.png': guilloche,
  'icon-question-mark.png': require('./artwork/question.svg'),
  'icons8-alarm-on-96 3.png': require('./artwork/alarm.svg'),
  'image_activate_card.png': require('./artwork/scene-card.svg'),
  'image_mask.png': require('./artwork/masked-number.svg'),
  'image_personal_check_example.png': require('./artwork/check-example.svg'),
  'image_privacy.png': require('./artwork/scene-eye.svg'),
  'image_reward_card.png': require('./artwork/reward-card.svg'),
  'image_safety.png': sceneShieldCheck,
  'image_security.png': require('./artwork/scene-lock.svg'),
  'image_waves.png': waves,
  'img_card_selection_check.png': require('./artwork/badge-check.svg'),
  'img_navigate.png': require('./artwork/launch.svg'),
  'leave.png': require('./artwork/leave.svg'),
  'login_background.png': groundDark,
  'login_page_bg.png': groundDark,
  'mobile_and_message.png': require('./artwork/mobile-and-message.svg'),
  'paperless_enroll_tile_bg.png': guilloche,
  'payment_option_background.png': require('./artwork/band.svg'),
  'plus_img.png': require('./artwork/plus.svg'),
  'polka_dots.png': require('./artwork/dots.svg'),
  'polygon.png': require('./artwork/pointer.svg'),
  'tessel_cashback_tilted_locked.png': require('./artwork/card-locked.svg'),
  'tessel_tilted_unlocked.png': require('./artwork/card-unlocked.svg'),
  'texture.png': guilloche,
  'wave.png': waves,
  'wave_background.png': waves,
  'wave_enroll_paperless_tile.png': guilloche,
  'ytd_gradient_image.png': require('./artwork/sunrise.svg'),
};

const below = (folder: string, pictures: Record<string, number>) =>
  Object.entries(pictures).map(([name, picture]) => [`assets/images/${folder}/${name}`, picture]);

/**
 * The pictures that are built into the app, by the path under which the page texts name them. Several paths can share
 * a file.
 */
export const builtInPictures: Readonly<Record<string, number>> = Object.fromEntries([
  ...below('icons', icons),
  ...below('ui_images', uiImages),
]);
