import { Box } from '@/core/storage/Box';
import { startSandbox } from '../../../sandbox/startSandbox';
import { ContentPaths } from '../fetching/ContentPaths';
import { iconIdOf, iconKeyFor } from './iconIds';
import { RemoteIconRegistry } from './RemoteIconRegistry';

const sandbox = startSandbox();
beforeEach(() => Box.open('preferences').clear());

const icon = (iconId: string, path: string) => ({ iconId, iconUrl: { _path: path }, accessibilityText: 'New' });
const answerWith = (item: unknown) =>
  sandbox.answer({ path: new URL(ContentPaths.iconsUrl).pathname, body: { data: { iconListByPath: { item } } } });

it('shows the server’s icons, at the next start without network, too', async () => {
  await answerWith({ icons: [icon('graph_1_icon', '/new.png'), icon('no_such_icon', '/x.png')] });
  const registry = new RemoteIconRegistry();
  const errorIcon = registry.icons.get('transactionError');

  await registry.load();

  expect(registry.icons.get('graph1')).toMatchObject({ path: '/new.png', metadata: { defaultWidth: 48 } });
  expect(registry.icons.get('transactionError')).toBe(errorIcon);

  for (const icons of ['none', []]) {
    await answerWith({ icons });
    await new RemoteIconRegistry().load();
  }
  const nextStart = new RemoteIconRegistry();
  await nextStart.load();

  expect(nextStart.icons.get('graph1')?.path).toBe('/new.png');
});

it.each([
  ['alertMediumAction', 'alert_medium_action_icon'],
  ['graph1', 'graph_1_icon'],
  ['radioNone1', 'radio_none_icon_1'],
  ['balanceTransferHomeTileBgImage', 'balance-transfer-home-tile-bg-image '],
] as const)('knows the icon %s as "%s"', (key, id) => {
  expect(iconIdOf(key)).toBe(id);
  expect(iconKeyFor(id)).toBe(key);
});
