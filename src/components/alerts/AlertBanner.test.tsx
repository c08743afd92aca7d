import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { clearTimers } from 'mobx-react-lite';
import { DeviceEventEmitter } from 'react-native';
import { controllerOf } from '@/core/scopes/useController';
import { escapeHtml } from '@/core/util/formatting/html';
import { LinkContext } from '@/design-system/html/LinkContext';
import { AlertBanner, AlertBannerCard } from './AlertBanner';
import { AlertBannerManager, SecureAlert } from './AlertBannerManager';

const followLink = jest.fn();

// What was never drawn is forgotten after seconds, for which the whole run would wait.
afterAll(clearTimers);

function draw(alertTitle: string, content: string) {
  render(
    <LinkContext value={followLink}>
      <AlertBannerCard alert={{ ...SecureAlert.empty, alertTitle, content }} onClose={jest.fn()} />
    </LinkContext>,
  );
}

it('shows a name as it was typed, also one that looks like a tag', () => {
  draw(`You added ${escapeHtml('Joint <Ann & Bob>')}`, 'Congrats!');
  expect(screen.getByRole('heading', { name: 'You added Joint <Ann & Bob>' })).toBeTruthy();
});

it.each([
  { content: 'It is <a href="/PaymentInfo.html">due today</a>.', followed: [['/PaymentInfo.html']] },
  { content: '<a href="/PaymentInfo.html">Pay</a> or <a href="/SmcCompose.html">write to us</a>.', followed: [] },
])('follows a link for a tap beside it where there is no other: $content', ({ content, followed }) => {
  followLink.mockClear();
  draw('Your payment', content);
  fireEvent.press(screen.getByText('Your payment'));
  expect(followLink.mock.calls).toEqual(followed);
});

it('leaves the page to whoever types: all banners and a keyboard would fill a small phone', () => {
  const banners = controllerOf(AlertBannerManager);
  for (const alertId of ['first', 'second']) banners.addAlert({ alertId, alertTitle: alertId });
  banners.setExpanded(true);
  render(<AlertBanner />);
  expect(screen.getByText('first')).toBeTruthy();

  act(() => DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates: { screenY: 364 } }));
  expect(screen.getByText('second')).toBeTruthy();
  expect(screen.queryByText('first')).toBeNull();
});

it('makes room for the next banner when one cannot be drawn', () => {
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  const banners = controllerOf(AlertBannerManager);
  banners.clear();
  for (const alertTitle of ['Your payment is late', 5 as never])
    banners.addAlert({ alertId: String(alertTitle), alertTitle });

  render(<AlertBanner />);

  expect(screen.getByText('Your payment is late')).toBeTruthy();
});
