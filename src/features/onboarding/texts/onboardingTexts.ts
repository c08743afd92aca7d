import { cta, pageTexts } from '@/content/pageTexts';

export const onboardingTexts = pageTexts('appOnbordingPage', {
  nextCta: cta('next-cta', 'Next'),
  getStartedCta: cta('get-started-cta', 'Get started'),
});
