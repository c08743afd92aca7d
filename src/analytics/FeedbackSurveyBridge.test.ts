import { AppNativeChannel } from '@/platform/AppNativeChannel';
import { startSandbox } from '../../sandbox/startSandbox';
import { FeedbackSurveyBridge } from './FeedbackSurveyBridge';

const sandbox = startSandbox();

it('hands over what the survey replies unless all went well', async () => {
  const onSurveyReply = jest.spyOn(AppNativeChannel, 'onSurveyReply');
  const replies: unknown[] = [];

  await FeedbackSurveyBridge.showSurvey(reply => replies.push(reply));
  const [[answer]] = onSurveyReply.mock.calls;
  answer({ medalliaSurveyResponseSuccess: 'thanks' });
  answer({ error: 'no form' });

  expect(await sandbox.received('/__sandbox/native/native.showMedalliaSurvey')).toMatchObject([{ body: ['12579'] }]);
  expect(replies).toEqual([{ error: 'no form' }]);
});
