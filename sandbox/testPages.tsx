import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { observer } from 'mobx-react-lite';
import { App } from '@/app/App';
import { session } from '@/core/session/Session';
import { type Route, tabOf } from '@/navigation/Route';
import { router } from '@/navigation/Router';
import { emptyRoute } from '@/navigation/startWithEmptyPages';
import { TabsView } from '@/navigation/TabsView';
import { HapticFeedbackHelper } from '@/platform/HapticFeedbackHelper';
import * as motion from '@/platform/isMotionReduced';
import { findCrampedTexts } from './phoneLayout';
import { startSandbox } from './startSandbox';

/** Nothing but the pages, so that these tests depend on no other feature. */
const BareShell = observer(function BareShell() {
  return <TabsView arrange={tabs => <>{tabs}</>} />;
});

/**
 * Draws a feature's pages as phones do: people try the app in browsers, which forgive what ends it there. `extras` has,
 * by path, what a page cannot be drawn without; all others get an empty object.
 */
export function testPages(routes: readonly Route[], extras: Record<string, unknown> = {}, Shell = BareShell) {
  const sandbox = startSandbox();
  // The first page waits for the code of all, which takes a busy machine long.
  jest.setTimeout(60_000);

  beforeEach(() => {
    // What moves is where it goes at once.
    jest.spyOn(motion, 'isMotionReduced').mockReturnValue(true);
    // A row of vibrations would go on when the last test is over.
    jest.spyOn(HapticFeedbackHelper, 'play').mockResolvedValue();
    const loadPages = async () => ({ routes, shell: () => Shell });
    return router.start({ firstRoute: emptyRoute('/start'), loadPages, redirect: async () => undefined }, '/start');
  });
  afterEach(() => session.end());

  it.each([...routes])('draws $path', async ({ path }) => {
    const isForCardholders = tabOf({ path }) !== undefined;
    if (isForCardholders) {
      await sandbox.signIn();
      session.open();
    }
    render(<App />);
    await act(() => router.go(path, extras[path] ?? {}));
    expect(router.location).toBe(path);
    expectSoundPage();
    if (isForCardholders) await waitFor(expectNoLoader);
    await expectRoomForTexts();
    expectNone(sandbox.unknownRequests(), 'The page asks for what the sandbox does not have (see sandbox/features)');
    expectSoundPage();
    if (!isForCardholders) return;

    // At log-out it is drawn a moment longer than its account is known.
    act(() => session.end());
    expectSoundPage();
  });
}

function expectNoLoader() {
  if (screen.queryByTestId('animatedLoader')) throw new Error('The page is still loading.');
}

async function expectRoomForTexts() {
  await expectNoCrampedTexts();
  const closed = screen.queryAllByRole('button', { expanded: false });
  // A list would open above the page, where only a phone can tell it its place.
  const folded = closed.filter(({ props }) => !/Drop Down/.test(props.accessibilityLabel));
  if (folded.length === 0) return;
  for (const row of folded) fireEvent.press(row);
  await expectNoCrampedTexts();
}

const expectNoCrampedTexts = async () =>
  expectNone(await findCrampedTexts(), 'Phones cut these texts off, which need more room than their box has');

function expectSoundPage() {
  if (screen.queryByTestId('brokenPage'))
    throw new Error(
      'The page broke while it was drawn: see the error above. An extra that it needs belongs into sampleExtras.ts.',
    );
  expectNone(looseTexts(screen.root), 'Texts outside of a Text component end the app on phones');
}

function expectNone(found: readonly string[], fault: string) {
  if (found.length > 0) throw new Error([`${fault}:`, ...found].join('\n- '));
}

interface DrawnPart {
  type: unknown;
  children: (DrawnPart | string)[];
}

/** Texts outside of a `Text`. */
function looseTexts({ type, children }: DrawnPart): string[] {
  if (type === 'Text') return [];
  return children.flatMap(child => (typeof child === 'string' ? [child] : looseTexts(child)));
}
