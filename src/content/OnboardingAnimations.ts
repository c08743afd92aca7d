import { field, listOf, optionalDecimal, type RecordOf, record } from '@/core/records/record';
import { words } from './documents/fields';

// Here, unlike elsewhere, the server writes truth values as texts, too.
const flagOrText = () => field<boolean>(undefined, value => String(value).toLowerCase() === 'true', false);

/** One slide of the introduction. Its texts mark line breaks with a backslash and "n". */
export const OnboardingAnimationItem = record('OnboardingAnimationItem', {
  title: words(),
  description: words(),
  /** The built-in animation. */
  localLottie: words(),
  priority: optionalDecimal(),
  showInAccountSetting: flagOrText(),
  showInLogin: flagOrText(),
});
export type OnboardingAnimationItem = RecordOf<typeof OnboardingAnimationItem>;

const OnboardingAnimations = record('OnboardingAnimations', { onboardingAnimations: listOf(OnboardingAnimationItem) });

const slide = (animation: string, priority: number, title: string, description: string): OnboardingAnimationItem => ({
  title,
  description,
  localLottie: `assets/animations/onboard_wiz_full_nocopy_${animation}.json`,
  priority,
  showInAccountSetting: priority > 1,
  showInLogin: true,
});

const builtInSlides = [
  slide('02', 1, 'Simple and\nsecure login', 'With face and fingerprint ID,\nlogging in becomes a snap'),
  slide('03', 2, 'Payments and\ntransactions', 'The easiest way to manage your\naccount, from anywhere'),
  slide('04', 3, 'All the\nperks', 'Access your rewards, benefits\nand offers in one place'),
  slide('05', 4, 'Safe and secure\ncommunication', 'The easiest way to manage your\naccount, from anywhere'),
];

/** The built-in slides take the place of a list that has nothing to show to new cardholders. */
export function readOnboardingSlides(item: unknown): readonly OnboardingAnimationItem[] {
  const slides = OnboardingAnimations.decode(item).onboardingAnimations;
  return slides.some(({ showInLogin }) => showInLogin) ? slides : builtInSlides;
}
