import { EnvironmentEndpoints } from '@/core/environment/EnvironmentEndpoints';

/** The address of a query that is stored on the content server: its name, and the place of the wanted document. */
const queryUrl = (query: string, path: string) =>
  `${EnvironmentEndpoints.contentBaseUrl}/graphql/execute.json/tesselmobile/${query}` +
  `;path=/content/dam/tesselmobile/us/en/${path};release=r3`;

/** Where the documents of the content server are. A client is a brand's name in these addresses. */
export const ContentPaths = {
  /** `owner` is "global" or a client. */
  pageUrl: (owner: string, folder: string, page: string, query = 'subCapabilityByPath') =>
    queryUrl(query, `${owner}/${folder}/${page}/${page}`),
  clientVariablesUrl: (client: string) =>
    queryUrl('clientVariable', `${client}/assets/client-variables/client-variables`),
  cardListUrl: queryUrl('cardList', 'global/card_selector/card_selector/brand-grid'),
  errorMessagesUrl: queryUrl('errorMessages', 'global/error-message/error-message-list'),
  onboardingAnimationUrl: queryUrl(
    'onboardingAnimation',
    'global/commonAssets/onboarding-animations/onboarding-animation-order',
  ),
  iconsUrl: queryUrl('icons', 'global/app-icons/app-icons-list'),
  publicAlertsUrl: queryUrl('alerts', 'global/alerts_dialogs/alerts/global-alerts/alerts-list'),
  // With an underscore, unlike the public list.
  secureAlertsUrl: queryUrl('alerts', 'global/alerts_dialogs/alerts/customer-specific-alerts/alerts_list'),
};
