import { secureAlerts } from '@/content/contentLists';
import { SharedDataRepository } from '@/core/account/SharedDataRepository';
import { SharedData } from '@/core/models/SharedData';
import { controllerOf } from '@/core/scopes/useController';
import { tabPaths } from '@/navigation/Route';
import { emptyRoute } from '@/navigation/startWithEmptyPages';
import { testPages } from '../../../../sandbox/testPages';
import { ShellPage } from './ShellPage';

testPages(tabPaths.map(emptyRoute), {}, ShellPage);

// An account without a confirmed e-mail address has a banner above its pages.
beforeEach(async () => {
  await secureAlerts.fetch();
  controllerOf(SharedDataRepository).show(SharedData.empty);
});
