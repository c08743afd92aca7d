import { act, fireEvent, render } from '@testing-library/react-native';
import { observer } from 'mobx-react-lite';
import { StyleSheet, Text } from 'react-native';
import { EntryContext, useEntryAnimation } from './EntryAnimation';
import { EntryBlock } from './EntryBlock';

jest.mock('@/platform/useNativeDriver', () => ({ useNativeDriver: false }));

const Page = observer(function Page({ text }: { text: string }) {
  return (
    <EntryContext value={useEntryAnimation('quickRise')}>
      <EntryBlock>
        <Text>{text}</Text>
      </EntryBlock>
    </EntryContext>
  );
});

it('is invisible in the first frame, a third there after half the time, and does not start again', () => {
  jest.useFakeTimers();
  const page = render(<Page text="old" />);
  const block = page.UNSAFE_root.findByProps({ collapsable: false });
  const look = () => {
    const { opacity, transform } = StyleSheet.flatten(block.props.style);
    return [opacity, transform[0].translateY];
  };
  fireEvent(block, 'layout', { nativeEvent: { layout: { height: 100 } } });
  expect(look()).toEqual([0, 50]);

  act(() => jest.advanceTimersByTime(350));
  const halfWay = [expect.closeTo(0.3154, 3), expect.closeTo(34.23, 1)];
  expect(look()).toEqual(halfWay);

  page.rerender(<Page text="new" />);
  expect(look()).toEqual(halfWay);
});
