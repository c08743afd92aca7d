import * as dialogs from '@/components/dialogs/showAppErrorDialog';
import { controllerOf } from '@/core/scopes/useController';
import { startSandbox } from '../../../../sandbox/startSandbox';
import { SecureMessages } from '../data/secureMessages';
import { ComposeMessageController } from './ComposeMessageController';

const sandbox = startSandbox();
const path = '/api/ac/v1/smc/messages';
const showError = jest.spyOn(dialogs, 'showErrorDialogWithHaptics').mockReturnValue();
const toldErrors = () => showError.mock.calls.map(([message]) => message);

beforeEach(async () => {
  showError.mockClear();
  await sandbox.signIn();
  await controllerOf(SecureMessages).get();
});

function write() {
  const draft = new ComposeMessageController();
  draft.form.change({ subject: 'Fraud', content: 'Was "messageId":null you?\n' });
  return draft;
}

const listWith = (message: object) => ({
  body: { messages: [{ threadId: 'T', ...message }], messageThreads: [{ threadId: 'T', messageIds: [7] }] },
});
const ownMessage = { from: 'You', subject: 'Fraud' };
const unknown = expect.stringContaining('We don’t know yet whether your message was sent.');

it.each([
  { answer: 0, list: listWith(ownMessage), isSent: true, errors: [] },
  { answer: 0, list: listWith({ from: 'You', subject: 'Payments' }), isSent: false, errors: [unknown] },
  { answer: 504, list: listWith({ from: 'Customer Care', subject: 'Fraud' }), isSent: false, errors: [unknown] },
  { answer: 500, list: { status: 500 }, isSent: false, errors: [unknown] },
  {
    answer: 500,
    list: { body: { messages: [] } },
    isSent: false,
    errors: [expect.stringContaining('technical issue')],
  },
])('after a $answer and the list $list the message is sent: $isSent', async ({ answer, list, isSent, errors }) => {
  const draft = write();
  await sandbox.answer({ path, method: 'POST', status: answer }, { path, method: 'GET', ...list });

  expect(await draft.send()).toBe(isSent);

  expect(toldErrors()).toEqual(errors);
  expect(draft.form.hasChanges).toBe(!isSent);
});

it.each([
  ['has arrived', { body: {} }],
  ['may still arrive', { status: 0 }],
])('does not take for a new message an earlier one on the same subject that %s', async (_name, answer) => {
  await sandbox.answer({ path, method: 'POST', times: 1, ...answer });
  await write().send();
  const draft = write();
  await sandbox.answer({ path, method: 'POST', status: 500 }, { path, method: 'GET', ...listWith(ownMessage) });

  expect(await draft.send()).toBe(false);

  expect(toldErrors().at(-1)).toEqual(unknown);
  expect(draft.form.hasChanges).toBe(true);
});

it('answers the newest message of a conversation, whose id is longer than a number can be', async () => {
  const [{ threadId, messageIds }] = controllerOf(SecureMessages).value ?? [];
  const draft = new ComposeMessageController('RE: Transaction refunds', { messageId: messageIds[0], threadId });
  expect(draft.form.hasChanges).toBe(false);
  draft.form.change({ content: '"messageId":null' });

  expect(await draft.send()).toBe(true);

  const reply = (await sandbox.received(path)).at(-1);
  expect(reply?.body).toMatchObject({ messageId: messageIds[0], content: '"messageId":null', attachments: [] });
});
