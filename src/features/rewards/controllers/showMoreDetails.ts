import { showToolTip } from '@/components/tool-tips/showToolTip';
import type { MoreDetails } from '@/content/documents/RewardsContent';
import { ContentPlaceholders } from '@/content/placeholders/ContentPlaceholders';
import { escapeHtml } from '@/core/util/formatting/html';
import { programTexts as texts } from '../texts/programTexts';

/** Shows the small print of a benefit above the page. */
export function showMoreDetails({ moreDetails, moreDetailsDescription, moreDetailsLink }: Partial<MoreDetails>) {
  const words = escapeHtml(moreDetails ?? '');
  const linked = moreDetailsLink ? `<a href="${escapeHtml(moreDetailsLink)}">${words}</a>` : words;
  void showToolTip({
    title: texts.moreDetailsTitle,
    message: ContentPlaceholders.fill(moreDetailsDescription ?? linked),
  });
}
