import { clearTimers } from 'mobx-react-lite';
import { secureAlerts } from '@/content/contentLists';
import { SharedDataRepository } from '@/core/account/SharedDataRepository';
import { SharedData } from '@/core/models/SharedData';
import { controllerOf } from '@/core/scopes/useController';
import { emptyRoute } from '@/navigation/startWithEmptyPages';
import { testPages } from '../../../../sandbox/testPages';
import { ShellPage } from './ShellPage';

function mockBroken() {
  throw new Error('broken');
}
jest.mock('@/components/alerts/AlertBanner', () => ({ AlertBanner: mockBroken }));
jest.mock('../components/BottomNavigationBarView', () => ({ BottomNavigationBarView: mockBroken }));

// What was never drawn is forgotten after seconds, for which the whole run would wait.
afterAll(clearTimers);

describe('when neither banners nor the bottom bar can be drawn', () => {
  testPages([emptyRoute('/home')], {}, ShellPage);

  // With a banner.
  beforeEach(async () => {
    await secureAlerts.fetch();
    controllerOf(SharedDataRepository).show(SharedData.empty);
    jest.spyOn(console, 'error').mockImplementation(() => undefined);
  });
});
