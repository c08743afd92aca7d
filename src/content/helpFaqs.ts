import { contentStore } from './contentStore';
import { FaqItem } from './documents/FaqItem';
import { builtInFaqs } from './help/builtInFaqs';

// The built-in answers are long. Import this file only where help is shown.

/** All questions and answers: the bank's own, or those that are built into the app. */
export const helpFaqs = (): FaqItem => contentStore.document('helpFaqs')?.part('faq', FaqItem) ?? builtInFaqs;
