/*
 * Checks that `AnimationFileView` falls back to the built-in firework when the file cannot be had,
 * and reports its end once.
 */
import { act, render } from '@testing-library/react-native';
import { AnimationFileView } from './AnimationFileView';

// Driven from JavaScript, the animation moves with the fake timers.
jest.mock('@/platform/useNativeDriver', () => ({ useNativeDriver: false }));

const assetPath = 'assets/images/ui_images/success_firework.gif';

it('plays ours once where the bank’s is missing, and then says so', async () => {
  jest.useFakeTimers();
  jest.spyOn(globalThis, 'fetch').mockResolvedValue(new Response('<html>Not found</html>', { status: 404 }));
  const onFinished = jest.fn();
  render(
    <AnimationFileView source={{ url: 'https://bank.example/a.gif', assetPath }} style={{}} onFinished={onFinished} />,
  );

  // The firework takes 1800 ms: one second is too early, six in all are enough.
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(onFinished).not.toHaveBeenCalled();
  await act(() => jest.advanceTimersByTimeAsync(5000));
  expect(onFinished).toHaveBeenCalledTimes(1);
});
