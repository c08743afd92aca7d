import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { observable, runInAction } from 'mobx';
import { clearTimers, observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { session } from '@/core/session/Session';
import { AppText } from '@/design-system/text/AppText';
import { ShellPage } from '@/features/shell/screens/ShellPage';
import { router } from '@/navigation/Router';
import { emptyRoute } from '@/navigation/startWithEmptyPages';
import { startSandbox } from '../../sandbox/startSandbox';
import { App } from './App';

const broken = observable.box<string>();

/** Draws what it holds, until the frame breaks to which it belongs. */
function mockPartOf(frame: string) {
  return observer(function Part({ children }: { children?: ReactNode }) {
    if (broken.get() === frame) throw new Error('broken');
    return children;
  });
}
jest.mock('./AppCover', () => ({ AppCover: mockPartOf('the app') }));
jest.mock('@/components/measuring/AnimatedHeightBox', () => ({
  ...jest.requireActual('@/components/measuring/AnimatedHeightBox'),
  AnimatedHeightBox: mockPartOf('the tabs'),
}));
jest.mock('@/components/drawer/AnimatedDrawer', () => ({ AnimatedDrawer: mockPartOf('the pages of the tabs') }));

const sandbox = startSandbox();

// What was never drawn is forgotten after seconds, for which the whole run would wait.
afterAll(clearTimers);

it.each(['the app', 'the tabs', 'the pages of the tabs'])(
  'shows the open pages again after "Try again" when the frame of %s could not be drawn',
  async frame => {
    jest.spyOn(console, 'error').mockImplementation(() => undefined);
    const routes = ['/home', '/home/transactions'].map(path => ({ path, page: () => () => <AppText>{path}</AppText> }));
    const loadPages = async () => ({ routes, shell: () => ShellPage });
    await router.start({ firstRoute: emptyRoute('/'), loadPages, redirect: async () => undefined }, '/');
    await sandbox.signIn();
    session.open();
    render(<App />);
    await act(() => router.go('/home/transactions'));
    const breakFrame = (name?: string) => act(async () => runInAction(() => broken.set(name)));
    const tryAgain = () => act(async () => fireEvent.press(screen.getByText('Try again')));

    await breakFrame(frame);
    await tryAgain();
    expect(screen.queryByText('/home/transactions')).toBeNull();
    // What lies above the pages goes only with the frame of the app.
    expect(screen.queryByTestId('brokenApp') !== null).toBe(frame === 'the app');

    await breakFrame(undefined);
    await tryAgain();
    expect(screen.getByText('/home/transactions')).toBeOnTheScreen();
    expect(router.canPop()).toBe(true);
  },
);
