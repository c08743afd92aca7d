import { fillText } from '@/content/placeholders/fillValues';
import { commonIconTexts } from '@/content/tables/commonIconTexts';
import type { ValidationRule } from '@/content/validation/ValidationRule';
import { CrashLog } from '@/core/crash/CrashLog';
import { announce } from '@/platform/announce';

/** Tells people who cannot see the list of rules which of them a user name or password meets. */
export function announcePasswordConsiderations(value: string, rules: readonly ValidationRule[]) {
  void CrashLog.log('message  announceTheConsideration  ');
  for (const rule of rules) {
    const title = fillText(commonIconTexts.considerationsAnnouncementTitle, { ruleName: rule.name });
    announce(isTip(rule) ? title : `${title} ${statusText(rule.validate(value))}`);
  }
}

/** A tip can be neither met nor missed. */
const isTip = (rule: ValidationRule) => rule.name.includes('Tip');

const statusText = (isMet: boolean) =>
  isMet ? commonIconTexts.considerationsAnnouncementFulfilled : commonIconTexts.considerationsAnnouncementNotFulfilled;
