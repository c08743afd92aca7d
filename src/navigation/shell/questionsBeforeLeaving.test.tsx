import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AppFrame } from '@/app/AppFrame';
import { OverlayHost } from '@/components/overlays/OverlayHost';
import { showLeaveDraftDialog, showUnsavedChangesDialog } from './questionsBeforeLeaving';

const save = jest.fn();

it.each([
  { ask: showLeaveDraftDialog, button: /^Select to delete your new message/, isFree: true, saves: 0 },
  { ask: showLeaveDraftDialog, button: 'Continuing entering your new message', isFree: false, saves: 0 },
  { ask: () => showUnsavedChangesDialog(save), button: 'Save changes', isFree: false, saves: 1 },
  { ask: () => showUnsavedChangesDialog(save), button: 'Not now', isFree: true, saves: 0 },
  { ask: () => showUnsavedChangesDialog(save), button: 'Close', isFree: false, saves: 0 },
])('"$button" makes the way free: $isFree', async ({ ask, button, isFree, saves }) => {
  jest.useFakeTimers();
  save.mockClear();
  render(
    <AppFrame>
      <OverlayHost>{null}</OverlayHost>
    </AppFrame>,
  );
  let answer: Promise<boolean> | undefined;
  act(() => void (answer = ask()));
  fireEvent.press(screen.getByRole('button', { name: button }));
  act(() => jest.runAllTimers());

  expect(await answer).toBe(isFree);
  expect(save).toHaveBeenCalledTimes(saves);
});
