import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { AppFrame } from '@/app/AppFrame';
import { OverlayHost } from '../overlays/OverlayHost';
import { OverlayRegistry } from '../overlays/OverlayRegistry';
import { showAppErrorDialog } from './showAppErrorDialog';

beforeEach(() => jest.useFakeTimers());

it('counts one answer only, at once, and then closes itself alone', async () => {
  const onPrimary = jest.fn(() => showAppErrorDialog('Still locked'));
  const onClose = jest.fn();
  render(
    <AppFrame>
      <OverlayHost>
        <Text>Page</Text>
      </OverlayHost>
    </AppFrame>,
  );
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
