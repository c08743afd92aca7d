import { PerformanceMonitor } from '@/analytics/PerformanceMonitor';
import { ApiUrlBuilder } from '@/core/network/ApiUrlBuilder';
import { api } from '@/core/network/api';
import { Fetched } from '@/core/network/Fetched';
import { optionalInteger, type RecordOf, record } from '@/core/records/record';
import { controllerOf } from '@/core/scopes/useController';
import { BottomBarController } from '@/navigation/shell/BottomBarController';

const UiBadgeCounts = record('UiBadgeCounts', { unreadMessageCount: optionalInteger() });

const getUiBadgeCounts = () =>
  PerformanceMonitor.timeAction('SMC Count', () =>
    api.get('/ui-badge/shared-data', UiBadgeCounts, { headers: ApiUrlBuilder.buildAuthHeaderMap }),
  );

class UiBadges extends Fetched<RecordOf<typeof UiBadgeCounts>> {
  static readonly lifetime = 'session';

  constructor() {
    super(getUiBadgeCounts);
  }
}

/** Lets the bottom bar and the menu tell how many messages wait. Without an answer they tell what they told before. */
export async function loadUnreadMessageCount() {
  const badges = controllerOf(UiBadges);
  await badges.load();
  const count = badges.value?.unreadMessageCount ?? null;
  if (count !== null) controllerOf(BottomBarController).setUnreadMessageCount(count);
}
