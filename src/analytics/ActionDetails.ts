/** What an action can tell besides its name, and the key under which analytics knows it. */
const detailKeys = {
  apiModuleFailures: 'api_module_failures',
  autoPayAmountType: 'auto_pay_amount_type',
  paymentAmountType: 'payment_amount_type',
  paymentDateType: 'payment_date_type',
  nonDismissAlertContent: 'non_dismiss_alert_content',
  dismissableAlertContent: 'dismissable_alert_content',
  profileFunctionUpdated: 'profile_function_updated',
  secureMessageTopic: 'secure_message_topic',
  cardLockUnlockCardType: 'card_lock_unlock_card_type',
  rewardRedemptionType: 'reward_redemption_type',
  loginType: 'login_type',
  biometricType: 'biometric_type',
  cardSearchTerm: 'card_search_term',
  cardAlertName: 'card_alert_name',
  cardAlertDeliveryPrimary: 'card_alert_delivery_method_primary_cardholder',
  cardAlertEnabledPrimary: 'card_alert_enabled_for_primary_cardholder',
  stepUpJourney: 'step_up_journey_name',
  stepUpTriggerAction: 'step_up_trigger_action',
  errorMessageContent: 'error_message_content',
  replaceCardReason: 'replace_card_reason',
  replaceCardStatus: 'replace_card_status',
  replaceCardType: 'replace_card_type',
  siteSection: 'site_section',
} as const;

const authBuyerKeys = {
  cardAlertAuthBuyersCount: 'card_alert_enabled_number_auth_buyers',
  cardAlertDeliveryAuthBuyersText: 'card_alert_delivery_method_auth_buyers_text',
  cardAlertDeliveryAuthBuyersEmail: 'card_alert_delivery_method_auth_buyers_email',
} as const;

type StepUpJourney = 'Link Sent' | 'Closed' | 'Verify Identity' | 'Link Expired' | 'Too Many Requests';

type Texts<Keys> = { [name in keyof Keys]?: string };

export interface ActionDetails extends Texts<typeof detailKeys>, Texts<typeof authBuyerKeys> {
  loginType?: 'password' | 'biometric';
  cardAlertEnabledPrimary?: 'Yes' | 'No';
  stepUpJourney?: StepUpJourney;
  restricted?: boolean;
  /** Goes with a search term. */
  cardAvailableInApp?: boolean;
  /** The card that the action is about, where it is not the current one. */
  card?: { cardName?: string; clientName?: string };
}

/** What analytics gets of them. Empty texts are left out. */
export function detailsData(details: ActionDetails): Record<string, string> {
  const { cardSearchTerm, cardAvailableInApp = false, card = cardSearchTerm ? {} : undefined } = details;
  return {
    ...textsOf(details, detailKeys),
    ...(details.cardAlertEnabledPrimary === 'Yes' && textsOf(details, authBuyerKeys)),
    ...(details.restricted && { restriction_flag: 'true' }),
    ...(cardSearchTerm && { card_available_in_app: String(cardAvailableInApp) }),
    ...(card && { card_name: card.cardName ?? '', client_name: card.clientName ?? '', client_division_number: '' }),
  };
}

function textsOf<Keys extends Record<string, string>>(details: Texts<Keys>, keys: Keys): Record<string, string> {
  const data: Record<string, string> = {};
  for (const [name, key] of Object.entries(keys)) {
    const text = details[name];
    if (text) data[key] = withoutPersonalData(text);
  }
  return data;
}

const emailAddresses = /[^\s@]+@[^\s@]+/g;
/** Nine digits or more, grouped or not: phone, card, account and identity numbers. */
const longNumbers = /\(?\d(?:[\s().-]*\d){8,}/g;

/** People type into search fields, and error messages repeat, what analytics must never learn. */
const withoutPersonalData = (text: string) => text.replace(emailAddresses, '…').replace(longNumbers, '…');
