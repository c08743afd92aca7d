import { pageTexts, text } from '@/content/pageTexts';

/** For all pages but those of signing up, which have words of their own. */
export const timeLimitTexts = pageTexts('brandSpecificCommonDialogsAndErrors', {
  request: text(
    'timer-dialog-request',
    'Please continue before time runs out. Data will have to be re-entered if time expires.',
  ),
});
