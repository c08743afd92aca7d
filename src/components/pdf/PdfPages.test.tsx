import { act, render } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { fileSizeOf } from '@/platform/fileSizeOf';
import { clearTemporaryFiles } from '@/platform/temporaryFiles';
import { PdfPages } from './PdfPages';

it('can draw the rest of a statement after the app was left, which deletes all files', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  const { UNSAFE_getByType } = render(<PdfPages bytes={new Uint8Array(100)} />);
  const { uri } = UNSAFE_getByType('Pdf' as never).props.source;

  clearTemporaryFiles();
  expect(await fileSizeOf(uri)).toBeUndefined();
  act(() => listen.mock.calls.forEach(([, tell]) => tell('active')));

  expect(await fileSizeOf(uri)).toBe(100);
});
