import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter, Platform, View } from 'react-native';
import { AboveKeyboard } from './AboveKeyboard';

// Pages are drawn while they still lie aside, smaller than they will be.
it('ends at the keyboard on Android wherever the page stood when it was drawn', () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const measure = jest.spyOn(View.prototype as View, 'measureInWindow');
  measure.mockImplementation(tell => tell(0, 90, 360, 720));
  render(<AboveKeyboard>{null}</AboveKeyboard>);
  const frame = screen.root;
  fireEvent(frame, 'layout');
  measure.mockImplementation(tell => tell(0, 100, 360, 800));

  act(() => DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates: { screenY: 600 } }));
  expect(frame).toHaveStyle({ paddingBottom: 300 });

  act(() => DeviceEventEmitter.emit('keyboardDidHide', {}));
  expect(frame).toHaveStyle({ paddingBottom: 0 });
});
