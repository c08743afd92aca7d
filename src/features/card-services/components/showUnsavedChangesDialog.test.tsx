import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AppFrame } from '@/app/AppFrame';
import { OverlayHost } from '@/components/overlays/OverlayHost';
import { showUnsavedChangesDialog } from './showUnsavedChangesDialog';

const save = jest.fn();

it.each([
  { button: 'Save changes', isFree: false, saves: 1 },
  { button: 'Not now', isFree: true, saves: 0 },
  { button: 'Close', isFree: false, saves: 0 },
])('"$button" makes the way free: $isFree', async ({ button, isFree, saves }) => {
  jest.useFakeTimers();
  save.mockClear();
  render(
    <AppFrame>
      <OverlayHost>{null}</OverlayHost>
    </AppFrame>,
  );
  let answer: Promise<boolean> | undefined;
  act(() => void (answer = showUnsavedChangesDialog(save)));
  fireEvent.press(screen.getByRole('button', { name: button }));
  act(() => jest.runAllTimers());

  expect(await answer).toBe(isFree);
  expect(save).toHaveBeenCalledTimes(saves);
});
