import { act, render } from '@testing-library/react-native';
import { ImageSourceView } from './ImageSourceView';

jest.mock('./Picture', () => ({ Picture: 'Picture' }));

const assetPath = 'assets/images/icons/icon_coin.png';

function show(url: string | null) {
  const { UNSAFE_queryAllByType } = render(<ImageSourceView source={{ url, assetPath }} style={{ width: 59 }} />);
  const pictures = () => UNSAFE_queryAllByType('Picture' as never).map(({ props }) => props);
  const addresses = () => pictures().map(({ source }) => source.uri ?? 'built in');
  return { addresses, remote: pictures().find(({ source }) => source.uri) };
}

it('shows the built-in picture until the bank’s has arrived', () => {
  const { addresses, remote } = show('https://bank.example/coin.png');
  expect(addresses()).toEqual(['built in', 'https://bank.example/coin.png']);

  act(() => void remote?.onLoad());

  expect(addresses()).toEqual(['https://bank.example/coin.png']);
});

it('stays with the built-in picture when the bank’s is missing, and does not ask again and again', () => {
  const { addresses, remote } = show('https://bank.example/missing.png');

  act(() => void remote?.onError());

  expect(addresses()).toContain('built in');
  expect(show('https://bank.example/missing.png').addresses()).toEqual(['built in']);
});

it.each([null, 'http://bank.example/coin.png'])('loads nothing from %s', url => {
  expect(show(url).addresses()).toEqual(['built in']);
});
