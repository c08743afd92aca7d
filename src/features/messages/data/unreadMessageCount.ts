import { PerformanceMonitor } from '@/analytics/PerformanceMonitor';
import { ApiUrlBuilder } from '@/core/network/ApiUrlBuilder';
import { api } from '@/core/network/api';
import { optionalInteger, record } from '@/core/records/record';
import { controllerOf } from '@/core/scopes/useController';
import { BottomBarController } from '@/navigation/shell/BottomBarController';

const UiBadgeCounts = record('UiBadgeCounts', { unreadMessageCount: optionalInteger() });

/** Lets the bottom bar and the menu tell how many messages wait. Without an answer they tell what they told before. */
export async function loadUnreadMessageCount() {
  const answer = await PerformanceMonitor.timeAction('SMC Count', () =>
    api.get('/ui-badge/shared-data', UiBadgeCounts, { headers: ApiUrlBuilder.buildAuthHeaderMap }),
  );
  const count = answer.isRight() ? answer.value.unreadMessageCount : null;
  if (count !== null) controllerOf(BottomBarController).setUnreadMessageCount(count);
}
