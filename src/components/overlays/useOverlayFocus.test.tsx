import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { AppFrame } from '@/app/AppFrame';
import { TapArea } from '@/design-system/touch/TapArea';
import { OnShowContext } from '@/platform/OnShowContext';
import { showDialog } from '../dialogs/showDialog';
import { withLoader } from '../loader/withLoader';
import { OverlayHost } from './OverlayHost';

const focus = jest.mocked(AccessibilityInfo.sendAccessibilityEvent);

it('takes screen readers back to what was tapped on the page, also after a question and a wait, unless another page covers it', async () => {
  let isOnShow = true;
  const ask = () => showDialog<'yes'>(answer => <TapArea testID="yes" onPress={() => answer('yes')} />);
  render(
    <AppFrame>
      <OverlayHost>
        <OnShowContext value={{ get: () => isOnShow }}>
          <TapArea testID="pay" onPress={ask} />
        </OnShowContext>
      </OverlayHost>
    </AppFrame>,
  );
  const wait = async () => {
    await act(() => withLoader(() => new Promise(done => setTimeout(done, 50))));
    return focus.mock.calls.splice(0);
  };
  fireEvent.press(screen.getByTestId('pay'), { currentTarget: 'Pay' });
  fireEvent.press(await screen.findByTestId('yes'), { currentTarget: 'Yes' });
  await waitFor(() => expect(focus.mock.calls).toEqual([['Pay', 'focus']]));
  focus.mockClear();

  expect(await wait()).toEqual([['Pay', 'focus']]);
  isOnShow = false;
  expect(await wait()).toEqual([]);
});
