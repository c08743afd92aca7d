import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { AppFrame } from '@/app/AppFrame';
import { LocalStorageService } from '@/core/storage/LocalStorageService';
import { LinkContext } from '@/design-system/html/LinkContext';
import { OverlayHost } from '../overlays/OverlayHost';
import { OverlayRegistry } from '../overlays/OverlayRegistry';
import { showAppErrorDialog } from './showAppErrorDialog';

const followLink = jest.fn();

beforeEach(() => {
  jest.useFakeTimers();
  render(
    <AppFrame>
      <LinkContext value={followLink}>
        <OverlayHost>{null}</OverlayHost>
      </LinkContext>
    </AppFrame>,
  );
});

it('counts one answer only, at once, and then closes itself alone', async () => {
  const onPrimary = jest.fn(() => showAppErrorDialog('Still locked'));
  const onClose = jest.fn();
  act(() => showAppErrorDialog('Locked', { primaryLabel: 'Unlock', onPrimary, onClose }));

  const unlock = screen.getByRole('button', { name: 'Unlock' });
  fireEvent.press(unlock);
  fireEvent.press(unlock);
  OverlayRegistry.handleBack();
  await act(async () => {});
  expect(onPrimary).toHaveBeenCalledTimes(1);

  act(() => jest.runAllTimers());
  expect(onClose).not.toHaveBeenCalled();
  expect(screen.queryByText('Locked')).toBeNull();
  expect(screen.getByText('Still locked')).toBeTruthy();
});

it('lets phones say what has happened, not only that something has', () => {
  act(() => showAppErrorDialog('<p>Your code is wrong.</p>', { title: 'Alert' }));
  act(() => jest.advanceTimersByTime(200));

  const { lastCall } = jest.mocked(AccessibilityInfo.announceForAccessibilityWithOptions).mock;
  expect(lastCall?.[0]).toMatch(/^Alert\s+Your code is wrong\.\s*$/);
});

it('names the brand where the bank leaves that open', () => {
  LocalStorageService.saveClientProperties({ clientName: 'Harbor & Home' });

  act(() => showAppErrorDialog('<p>Call {{clientName}} first.</p>'));

  expect(screen.getByText('Call Harbor & Home first.')).toBeTruthy();
});

it('keeps a button whose label the bank has emptied: it may be the only way out', async () => {
  const signOut = jest.fn();
  act(() => showAppErrorDialog('Outage', { primaryLabel: '', hideCloseIcon: true, onPrimary: signOut }));
  expect(screen.getAllByRole('button')).toHaveLength(1);

  fireEvent.press(screen.getByTestId('customErrorDialogPrimaryButton'));
  await act(async () => {});

  expect(signOut).toHaveBeenCalled();
});

it.each([
  { href: '/ForgotPasswordPage.html', told: 'primary' },
  { href: 'tel:18005551234', told: 'link, close' },
])('tells its page that the link $href leads away, as "$told"', async ({ href, told }) => {
  const choices: string[] = [];
  const tell = (choice: string) => () => choices.push(choice);
  const options = { onPrimary: tell('primary'), onClose: tell('close'), onLink: tell('link') };
  act(() => showAppErrorDialog(`Go <a href="${href}">there</a>`, options));

  fireEvent.press(screen.getByRole('link', { name: 'there' }));
  await act(async () => {});

  expect(choices.join(', ')).toBe(told);
  expect(followLink).toHaveBeenCalledWith(href);
});
