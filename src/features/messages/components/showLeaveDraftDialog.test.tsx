import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AppFrame } from '@/app/AppFrame';
import { OverlayHost } from '@/components/overlays/OverlayHost';
import { showLeaveDraftDialog } from './showLeaveDraftDialog';

it.each([
  { button: /^Select to delete your new message/, isFree: true },
  { button: 'Continuing entering your new message', isFree: false },
])('"$button" makes the way free: $isFree', async ({ button, isFree }) => {
  jest.useFakeTimers();
  render(
    <AppFrame>
      <OverlayHost>{null}</OverlayHost>
    </AppFrame>,
  );
  let answer: Promise<boolean> | undefined;
  act(() => void (answer = showLeaveDraftDialog()));
  fireEvent.press(screen.getByRole('button', { name: button }));
  act(() => jest.runAllTimers());

  expect(await answer).toBe(isFree);
});
