/*
 * Runs giveFeedback() in a sandbox and compares the titles of the error dialogs it raises when the
 * survey opens, has no connection, does not open or fails later.
 */
import * as dialogs from '@/components/dialogs/showAppErrorDialog';
import { AppNativeChannel } from '@/platform/AppNativeChannel';
import { startSandbox } from '../../../../sandbox/startSandbox';
import { giveFeedback } from './giveFeedback';

const sandbox = startSandbox();
const showError = jest.spyOn(dialogs, 'showAppErrorDialog').mockReturnValue();
const onSurveyReply = jest.spyOn(AppNativeChannel, 'onSurveyReply');

const survey = '/__sandbox/native/native.showMedalliaSurvey';

it.each([
  { when: 'opens', answers: [], reply: { medalliaSurveyClosed: '1' }, title: undefined },
  { when: 'has no connection', answers: [{ path: '/robots.txt', status: 0 }], title: 'Oops. There was a problem.' },
  { when: 'does not open', answers: [{ path: survey, status: 500, body: {} }], title: 'Alert' },
  { when: 'fails later', answers: [], reply: { error: 'no form' }, title: 'Alert' },
])('when the survey $when, people read: $title', async ({ answers, reply, title }) => {
  // All rows share this spy, so calls of the row before must be forgotten.
  showError.mockClear();
  await sandbox.answer(...answers);

  await giveFeedback();
  // Plays the native side: the handler registered last gets the reply once giveFeedback() has
  // finished.
  if (reply) onSurveyReply.mock.lastCall?.[0](reply);

  expect(showError.mock.calls.map(([, options]) => options?.title)).toEqual(title ? [title] : []);
});
