import { router } from '@/navigation/Router';
import { actionOfLink, pageLinks } from './pageLinks';

it('leads somewhere with every link', () => {
  expect(Object.keys(pageLinks).filter(name => !actionOfLink(name))).toEqual([]);
});

it.each([
  ['/EditYourIncome.html', '/settings/profile/edit-income'],
  ['/settings/authorized-buyers', '/settings/authorized-buyers'],
])('%s opens %s', (href, address) => {
  const push = jest.spyOn(router, 'push').mockResolvedValue(undefined);

  actionOfLink(href)?.();

  expect(push).toHaveBeenLastCalledWith(address);
});

it.each(['https://example.com/EditYourIncome.html', '/constructor', '/NoSuchPage.html', 'tel:18005550199', ''])(
  '%j is no page of the app',
  href => expect(actionOfLink(href)).toBeUndefined(),
);
