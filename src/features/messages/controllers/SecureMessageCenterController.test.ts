import * as questions from '@/components/dialogs/showAlertCard';
import * as dialogs from '@/components/dialogs/showAppErrorDialog';
import { technicalGlitch } from '@/core/network/ApiFailure';
import { controllerOf } from '@/core/scopes/useController';
import { startWithEmptyPages } from '@/navigation/startWithEmptyPages';
import { startSandbox } from '../../../../sandbox/startSandbox';
import { deleteMessages, SecureMessages } from '../data/secureMessages';
import { SecureMessageCenterController } from './SecureMessageCenterController';

const sandbox = startSandbox();
const path = '/api/ac/v1/smc/messages';
const showError = jest.spyOn(dialogs, 'showErrorDialogWithHaptics').mockReturnValue();
const subjects = () => controllerOf(SecureMessages).value?.map(({ subject }) => subject);

beforeEach(async () => {
  showError.mockClear();
  await sandbox.signIn();
});

it('deletes what was chosen, also when the rows have moved meanwhile', async () => {
  const center = new SecureMessageCenterController();
  await center.load();
  const list = controllerOf(SecureMessages);
  const [newest, chosen, oldest] = list.value ?? [];
  center.toggle(oldest);
  center.toggle(chosen);
  center.toggle(oldest);
  list.show([chosen, oldest, newest]);

  expect(center.selected).toEqual([chosen]);
  const answer = await deleteMessages(center.selected.flatMap(({ messageIds }) => messageIds));
  expect(answer.isRight()).toBe(true);
  await center.load();
  expect(subjects()).toEqual([newest.subject, oldest.subject]);
  expect(center.selected).toEqual([]);
});

it('keeps the rows when the list cannot be loaded, and shows none when the bank has none', async () => {
  const center = new SecureMessageCenterController();
  await center.load();
  await sandbox.answer({ path, status: 500, times: 1 });
  await center.load();
  expect(subjects()).toHaveLength(3);

  // It may leave out lists that are empty.
  await sandbox.answer({ path, body: {} });
  await center.load();
  expect(subjects()).toEqual([]);
});

it('says when a pull at the list has failed, unless another page is open by then', async () => {
  const center = new SecureMessageCenterController();
  await sandbox.answer({ path, status: 500 });
  await center.refresh();
  expect(showError).toHaveBeenCalledWith(technicalGlitch, 'Error');

  showError.mockClear();
  await sandbox.answer({ path, status: 500, delayMs: 100 });
  const pull = center.refresh();
  await startWithEmptyPages('/home');
  await pull;
  expect(showError).not.toHaveBeenCalled();
});

it('deletes nothing while the bank does not tell which messages belong to a chosen conversation', async () => {
  await sandbox.answer({ path, body: { messages: [{ threadId: 'T' }], messageThreads: [] } });
  const center = new SecureMessageCenterController();
  await center.load();
  for (const message of controllerOf(SecureMessages).value ?? []) center.toggle(message);

  await center.deleteSelected();

  expect(showError).toHaveBeenCalledTimes(1);
  expect((await sandbox.received(path)).filter(({ method }) => method === 'DELETE')).toEqual([]);
});

it.each([
  { status: 0, left: [] },
  { status: 400, left: [] },
  { status: 0, left: [{ threadId: 'T' }] },
])('after a $status calls a deletion failed only if the bank still has the conversation: $left', async answer => {
  const { status, left } = answer;
  const listOf = (messages: object[]) => ({
    body: { messages, messageThreads: [{ threadId: 'T', messageIds: [7] }] },
  });
  jest.spyOn(questions, 'showAlertCard').mockResolvedValue(true);
  await sandbox.answer({ path, times: 1, ...listOf([{ threadId: 'T' }]) });
  const center = new SecureMessageCenterController();
  await center.load();
  for (const message of controllerOf(SecureMessages).value ?? []) center.toggle(message);
  await sandbox.answer({ path, method: 'DELETE', status }, { path, method: 'GET', ...listOf(left) });

  await center.deleteSelected();

  expect(showError.mock.calls).toEqual(left.map(() => [technicalGlitch, 'Error']));
  expect(subjects()).toHaveLength(left.length);
});

it('takes only the bank’s own words for a deletion', async () => {
  await sandbox.answer({ path, body: { message: 'Nothing was deleted' } });

  expect((await deleteMessages(['1'])).isRight()).toBe(false);
});
