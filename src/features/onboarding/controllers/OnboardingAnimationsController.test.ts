/*
 * Feeds slides through the sandbox's content service and walks the controller from the first slide
 * to the last and one step back.
 */
import { onboardingSlides } from '@/content/contentLists';
import { ContentPaths } from '@/content/fetching/ContentPaths';
import { startSandbox } from '../../../../sandbox/startSandbox';
import { OnboardingAnimationsController } from './OnboardingAnimationsController';

const sandbox = startSandbox();

it('shows the slides for new cardholders in the bank’s order, to and fro', async () => {
  // Deliberately out of order, with a fractional priority and showInLogin as boolean and as text;
  // the text 'false' must not count as true.
  const onboardingAnimations = [
    { title: 'Third', priority: 7, showInLogin: 'true' },
    { title: 'For the settings', priority: 1, showInLogin: 'false' },
    { title: 'First', priority: 2, showInLogin: true },
    { title: 'Second', priority: 3.5, showInLogin: 'TRUE' },
  ];
  const { pathname } = new URL(ContentPaths.onboardingAnimationUrl);
  await sandbox.answer({
    path: pathname,
    body: { data: { onboardingAnimationsByPath: { item: { onboardingAnimations } } } },
  });
  await onboardingSlides.fetch();
  // Only after the fetch, since the controller takes its slides when it is made.
  const onboarding = new OnboardingAnimationsController();
  const titles = [];

  expect(onboarding.back()).toBe(false);
  for (; !onboarding.isLast; onboarding.next()) titles.push(onboarding.slides[onboarding.currentIndex].title);
  // One step past the end must stay on the last slide.
  onboarding.next();
  titles.push(onboarding.slides[onboarding.currentIndex].title);

  expect(titles).toEqual(['First', 'Second', 'Third']);
  expect(onboarding.back()).toBe(true);
});
