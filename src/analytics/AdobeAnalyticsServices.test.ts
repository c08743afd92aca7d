import { waitFor } from '@testing-library/react-native';
import { BrandModel } from '@/core/brand/BrandModel';
import { BrandRepository } from '@/core/brand/BrandRepository';
import { session } from '@/core/session/Session';
import { LocalStorageService } from '@/core/storage/LocalStorageService';
import { startSandbox } from '../../sandbox/startSandbox';
import type { ActionDetails } from './ActionDetails';
import { AdobeAnalyticsServices } from './AdobeAnalyticsServices';
import { ConsentStore } from './consent/ConsentStore';

const sandbox = startSandbox();

/** The newest page view or action that has arrived. */
async function newest(kind: 'State' | 'Action') {
  const path = `/__sandbox/native/analytics.track${kind}`;
  return waitFor(async () => {
    const received = await sandbox.received(path);
    expect(received).not.toHaveLength(0);
    const [name, data] = received[received.length - 1].body as [string, Record<string, string>];
    return { name, data };
  });
}

beforeEach(() => {
  ConsentStore.add('functional');
  LocalStorageService.saveClientProperties({
    clientName: 'Harbor Home',
    clientDivision: '42',
    clientCardName: 'Harbor Home Credit Card',
  });
  const supportedCards = [{ isSelected: true }, { isSelected: true }, { isSelected: false }];
  BrandRepository.saveBrands([BrandModel.decode({ isSelected: true, supportedCards })]);
});

it('tells whose card a signed-in page is about', async () => {
  await sandbox.signIn('jane_roe');
  session.open();

  AdobeAnalyticsServices.adobeTrackState('Digital Wallet - Account Settings', {
    screenName: 'Digital Wallet',
    loggedIn: true,
  });

  expect(await newest('State')).toEqual({
    name: 'Digital Wallet - Account Settings',
    data: {
      channel: 'tesselmobileapp',
      modal_flag: 'false',
      screen_name: 'Digital Wallet',
      decibel_session_id: 'sandbox-session',
      number_cards_added: '2',
      user_login_status: 'logged-in',
      account_urlname: 'jane-roe',
      client_division_number: '42',
      client_name: 'Harbor Home',
      card_name: 'Harbor Home Credit Card',
      number_cards_biometrics_enabled: '0',
    },
  });
});

it('never reports what happens around a log-out as the next cardholder’s', async () => {
  await sandbox.signIn('jane_roe');
  session.open();
  AdobeAnalyticsServices.adobeTrackAction('Account Settings', 'Log Out', { loggedIn: true });
  session.end();
  await sandbox.signIn('omar_lee');
  session.open();

  expect((await newest('Action')).data.account_urlname).toBe('Not available');
});

it('keeps account and brand out of a guest’s page views', async () => {
  AdobeAnalyticsServices.adobeTrackState('EULA', { guest: true });

  const { data } = await newest('State');
  expect(data).toMatchObject({ user_login_status: 'guest', account_urlname: 'Guest' });
  expect(data).not.toHaveProperty('client_name');
});

it.each<[ActionDetails, Record<string, string | undefined>]>([
  [
    { loginType: 'password', restricted: true },
    { login_type: 'password', restriction_flag: 'true' },
  ],
  [
    { cardAlertEnabledPrimary: 'Yes', cardAlertAuthBuyersCount: '2' },
    { card_alert_enabled_for_primary_cardholder: 'Yes', card_alert_enabled_number_auth_buyers: '2' },
  ],
  [
    { cardAlertEnabledPrimary: 'No', cardAlertAuthBuyersCount: '2' },
    { card_alert_enabled_number_auth_buyers: undefined },
  ],
  [
    { cardSearchTerm: 'lake' },
    { card_search_term: 'lake', card_available_in_app: 'false', card_name: '', client_division_number: '' },
  ],
  [{ card: { cardName: 'Summit' } }, { card_name: 'Summit', client_name: '', card_search_term: undefined }],
  [{ cardSearchTerm: 'jane.roe@mail.example' }, { card_search_term: '…' }],
  [
    { errorMessageContent: 'Code sent to (555) 010-1234. You owe $12,345.67 on 2024-05-01.' },
    { error_message_content: 'Code sent to …. You owe $12,345.67 on 2024-05-01.' },
  ],
])('an action with %j tells %j', async (details, expected) => {
  AdobeAnalyticsServices.adobeTrackAction('Any Page', 'Any Action', details);

  const { data } = await newest('Action');
  for (const [key, value] of Object.entries(expected)) expect([key, data[key]]).toEqual([key, value]);
});
