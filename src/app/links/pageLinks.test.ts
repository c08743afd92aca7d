import { helpFaqs } from '@/content/helpFaqs';
import { ContentPlaceholders } from '@/content/placeholders/ContentPlaceholders';
import { session } from '@/core/session/Session';
import { router } from '@/navigation/Router';
import { actionOfLink, pageLinks } from './pageLinks';

const push = jest.spyOn(router, 'push').mockResolvedValue(undefined);

beforeEach(() => session.open());
afterEach(() => session.end());

it('leads somewhere with every link', () => {
  expect(Object.keys(pageLinks).filter(name => !actionOfLink(name))).toEqual([]);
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

it.each([
  ['/TransactionNStatement.html', 'Payments', { openStatements: false }],
  ['/TransactionNStatement.html', 'Paperless', { openStatements: true }],
  ['/FAQs.html', 'Rewards', { topic: expect.objectContaining({ questionTitle: 'Rewards' }) }],
  ['/AlertsFAQ.html', undefined, { topic: expect.objectContaining({ questionTitle: 'Alerts' }) }],
])('%s in the topic %s opens its page with %j', (href, topic, extra) => {
  actionOfLink(href)?.(topic);

  expect(push).toHaveBeenLastCalledWith(expect.any(String), extra);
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
