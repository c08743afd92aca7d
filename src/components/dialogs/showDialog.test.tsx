import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { AppFrame } from '@/app/AppFrame';
import { TapArea } from '@/design-system/touch/TapArea';
import { OverlayHost } from '../overlays/OverlayHost';
import { BaseDialog } from './BaseDialog';
import { showDialog } from './showDialog';

beforeEach(() => {
  jest.useFakeTimers();
  render(
    <AppFrame>
      <OverlayHost>{null}</OverlayHost>
    </AppFrame>,
  );
});

it('forgives people who tap twice, on what opens a dialog and in the dialog', () => {
  const onPick = jest.fn();
  act(() => {
    void showDialog<'closed'>(close => (
      <BaseDialog title="Your card" onClose={() => close('closed')} closesOutside>
        <TapArea onPress={() => [onPick(), close('closed')]}>
          <Text>Add</Text>
        </TapArea>
      </BaseDialog>
    ));
  });
  const [page, , add] = screen.getAllByRole('button', { includeHiddenElements: true });

  fireEvent.press(page);
  act(() => jest.advanceTimersByTime(1000));
  expect(screen.getByText('Your card')).toBeTruthy();

  fireEvent.press(add);
  fireEvent.press(add);
  expect(onPick).toHaveBeenCalledTimes(1);
  act(() => jest.runAllTimers());
  expect(screen.queryByText('Your card')).toBeNull();
});
