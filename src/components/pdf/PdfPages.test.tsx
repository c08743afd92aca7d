import { act, render } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { session } from '@/core/session/Session';
import { fileSizeOf } from '@/platform/fileSizeOf';
import { clearTemporaryFiles } from '@/platform/temporaryFiles';
import { PdfPages } from './PdfPages';

it.each([
  { case: 'can draw the rest of a statement after the app was left, which deletes all files', isOpen: true },
  { case: 'leaves no statement behind when the account was closed meanwhile', isOpen: false },
])('$case', async ({ isOpen }) => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  const { UNSAFE_getByType } = render(<PdfPages bytes={new Uint8Array(100)} />);
  const { uri } = UNSAFE_getByType('Pdf' as never).props.source;

  clearTemporaryFiles();
  expect(await fileSizeOf(uri)).toBeUndefined();
  act(() => {
    if (!isOpen) session.end();
    for (const [, tell] of listen.mock.calls) tell('active');
  });

  expect(await fileSizeOf(uri)).toBe(isOpen ? 100 : undefined);
});
