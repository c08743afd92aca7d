import * as alertCards from '@/components/dialogs/showAlertCard';
import { helpFaqs } from '@/content/helpFaqs';
import { ContentPlaceholders } from '@/content/placeholders/ContentPlaceholders';
import { SharedDataRepository } from '@/core/account/SharedDataRepository';
import { SharedData } from '@/core/models/SharedData';
import { controllerOf } from '@/core/scopes/useController';
import { session } from '@/core/session/Session';
import { router } from '@/navigation/Router';
import { actionOfLink, pageLinks } from './pageLinks';

const push = jest.spyOn(router, 'push').mockResolvedValue(undefined);

beforeEach(() => session.open());
afterEach(() => session.end());

/** What the bank's editors have linked so far: pages by their old names, and addresses of the app. */
const linked = `
  /balance-transfer-offer /PhoneConfirmation /CreditLimitIncrease /PaymentSource /PaymentInfo /TransactionNStatement
  /PaymentAmountOptions /Dashboard /DashboardPage /BillPayAgreementDialog /Transactions /Statements /AccountVantelMain
  /RewardRedeemPageMain /PolicyDetailPage /RecentRewardActivityMain /TopicDetailPage /RewardsPage
  /NewCardActivationPage /NewCardActivationScreenAS /AuthBuyers /SmcCompose /Settings /PolicyNTerms
  /EecaTermsDialogAccountSettings /AlertsFAQ /FAQs /RewardsTransaction /FaqsDetailPage /ForgotUsernamePage
  /EditYourEmail /SmcMain /EECAPaperless /EECAPaperlessTryAgain /customer_care_number /learn_more
  /BrandSelectionScreen /TermsAndConditions /AlertsTermsAndConditions /EditYourProfile /PaperlessEnrollmentPage
  /EecaTermsDialog /eeca-paperless /eeca-paperless-try-again lock-and-unlock-cards.html lock-and-unlock-cards
  /replace-card /replace-card-faq /alerts-terms-and-conditions /auto-pay-source /brand-selection
  /card-activation /contact-us /forgot-username-or-password /home /home/transaction-and-statement
  /manage-automatic-payment /payment-source /payment/payment-info /rewards /rewards-transaction
  /rewards/recent-reward-activity /rewards/reward-redeem /settings /settings/account-vantel-pro
  /settings/authorized-buyers /settings/card-activation /settings/credit-limit-increase
  /settings/faq-ask-help/faqs-detail /settings/faq-ask-help/faqs-help-topic-detail
  /settings/faq-ask-help/faqs-help-topic-detail/biometrics
  /settings/faq-ask-help/faqs-help-topic-detail/eeca-terms-dialog-account-settings
  /settings/faq-ask-help/faqs-help-topic-detail/privacy-policies-terms
  /settings/faq-ask-help/faqs-help-topic-detail/replace-card-faq /settings/mobile-digital-wallet /settings/paperless
  /settings/policy-detail /settings/privacy-policies-terms/policy-detail /settings/profile
  /settings/profile/edit-email /settings/replace-card/replace-card-main /settings/secure-message-center
  /settings/secure-message-center/message /settings/secure-message-center/new-message /statements
  /terms-and-conditions /transactions faqs-detail
`;

it('leads somewhere with every link', () => {
  const links = [...Object.keys(pageLinks), ...linked.trim().split(/\s+/)];
  expect(links.filter(name => !actionOfLink(name))).toEqual([]);
});

it('leads somewhere with every link of the built-in answers, and fills in all that they leave open', () => {
  const { faqsContent, topicsContent } = helpFaqs();
  const questions = [faqsContent?.questionList ?? [], ...topicsContent.map(topic => topic.questionList)].flat();
  const answers = questions.map(({ contentBody }) => ContentPlaceholders.fill(contentBody ?? '')).join();
  const links = Array.from(answers.matchAll(/href="([^"]*)"/g), ([, href]) => href);

  expect(links.length).toBeGreaterThan(40);
  expect(links.filter(href => !href.startsWith('tel:1-') && !actionOfLink(href))).toEqual([]);
  expect(answers).not.toContain('{{');
});

it.each([
  ['/EditYourProfile.html', '/settings/profile'],
  ['/EditYourIncome.html', '/settings/profile/edit-income'],
  ['/settings/authorized-buyers', '/settings/authorized-buyers'],
  ['/DashboardPage.html', '/home'],
])('%s opens %s', (href, address) => {
  actionOfLink(href)?.();

  expect(push).toHaveBeenLastCalledWith(address);
});

it('explains the amounts of autopay where a banner offers to', () => {
  const show = jest.spyOn(alertCards, 'showAlertCard').mockResolvedValue(undefined);
  actionOfLink('/learn_more.html')?.();

  expect(show.mock.calls).toMatchObject([[{ title: 'Set an amount' }, {}]]);
});

const mobile = [{ type: 'MOBILE', number: '2075550142' }];

it.each([
  ['/EmailConfirmation.html', { email: 'jane@mail.example' }, '/settings/profile/edit-email/confirmation'],
  ['/EmailConfirmation.html', { phones: mobile }, '/settings/profile/edit-email'],
  ['/PhoneConfirmation.html', { phones: mobile }, '/settings/profile/edit-phone-number/confirmation'],
  ['/PhoneConfirmation.html', { phones: [{ ...mobile[0], type: 'HOME' }] }, '/settings/profile/edit-phone-number'],
])('%s for %j opens %s', (href, account, address) => {
  controllerOf(SharedDataRepository).show(SharedData.decode(account));
  actionOfLink(href)?.();

  expect(push).toHaveBeenLastCalledWith(address);
});

it.each([
  ['/TransactionNStatement.html', 'Payments', { openStatements: false }],
  ['/TransactionNStatement.html', 'Paperless', { openStatements: true }],
  ['/FAQs.html', 'Rewards', { topic: expect.objectContaining({ questionTitle: 'Rewards' }) }],
  ['/AlertsFAQ.html', undefined, { topic: expect.objectContaining({ questionTitle: 'Alerts' }) }],
])('%s in the topic %s opens its page with %j', (href, topic, extra) => {
  actionOfLink(href)?.(topic);

  expect(push).toHaveBeenLastCalledWith(expect.any(String), extra);
});

it.each([
  '/PaymentInfo.html',
  '/PaymentActivity.html',
  '/home/payment-activity',
  '/payment/payment-info/add-payment-source',
  '/settings/manage-automatic-payment',
])('%s opens nothing for those who have not accepted the terms of payments', async href => {
  push.mockClear();
  await actionOfLink(href)?.();

  expect(push).not.toHaveBeenCalled();
});

it.each(['/', '/eula', '/brand-selector-intro'])('%s ends no session', async href => {
  push.mockClear();
  await actionOfLink(href)?.();

  expect(push).not.toHaveBeenCalled();
});

it('leads to all help where there is no such topic', () => {
  actionOfLink('/FAQs.html')?.('Moon Landings');

  expect(push).toHaveBeenLastCalledWith('/settings/faq-ask-help');
});

it.each(['https://example.com/EditYourIncome.html', '/constructor', '/NoSuchPage.html', 'tel:18005550199', ''])(
  '%j is no page of the app',
  href => expect(actionOfLink(href)).toBeUndefined(),
);

it.each([
  ['/PaymentInfo.html', false],
  ['/settings/profile', false],
  ['/TermsAndConditions.html', true],
  ['/ForgotPasswordPage.html', true],
  ['/brand-selection', true],
])('before sign-in, %s opens a page: %s', (href, isOpen) => {
  session.end();

  expect(actionOfLink(href) !== undefined).toBe(isOpen);
});
