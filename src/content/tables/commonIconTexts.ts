/*
 * Spoken pieces that tell whether each rule of a field is met: the title, with {{ruleName}} filled
 * in, reads on into "fulfilled" or "not fulfilled".
 */
import { pageTexts, spokenCta } from '../pageTexts';

export const commonIconTexts = pageTexts('commonIcons', {
  followTheseConsiderationsAnnouncement: spokenCta(
    'follow-these-considerations-announcement',
    'Please follow these considerations :',
  ),
  considerationsAnnouncementTitle: spokenCta('considerations-announcement-title', 'consideration {{ruleName}} is'),
  considerationsAnnouncementFulfilled: spokenCta('considerations-announcement-fulfilled', 'fulfilled'),
  considerationsAnnouncementNotFulfilled: spokenCta('considerations-announcement-not-fulfilled', 'not fulfilled'),
});
