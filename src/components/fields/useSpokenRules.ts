import { useEffect, useRef } from 'react';
import { fillText } from '@/content/placeholders/fillValues';
import { commonIconTexts } from '@/content/tables/commonIconTexts';
import type { ConsiderationItem } from '@/content/validation/considerations';
import { announce } from '@/platform/announce';

/** Tells screen readers of each rule that the typing has changed. */
export function useSpokenRules(rules: readonly ConsiderationItem[]) {
  const former = useRef(rules);
  useEffect(() => {
    for (const rule of rules) {
      const before = former.current.find(({ text }) => text === rule.text);
      if (before && isMet(before) !== isMet(rule)) announce(spokenChange(rule));
    }
    former.current = rules;
  }, [rules]);
}

const isMet = ({ state }: ConsiderationItem) => state === 'valid';

function spokenChange(rule: ConsiderationItem): string {
  const title = fillText(commonIconTexts.considerationsAnnouncementTitle, { ruleName: rule.text });
  const { considerationsAnnouncementFulfilled, considerationsAnnouncementNotFulfilled } = commonIconTexts;
  return `${title} ${isMet(rule) ? considerationsAnnouncementFulfilled : considerationsAnnouncementNotFulfilled}`;
}
