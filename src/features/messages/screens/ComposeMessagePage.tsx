import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { useTrackedPage } from '@/analytics/useTrackedPage';
import { Form } from '@/components/fields/Form';
import { BackIconButton } from '@/components/frames/HeaderRow';
import { SettingsBackgroundPage } from '@/components/frames/SettingsBackgroundPage';
import { MessageSubjectSelector } from '@/components/selectors/selectorFamily';
import { useLeaveQuestion } from '@/navigation/useLeaveQuestion';
import { MessageForm } from '../components/MessageForm';
import { ComposeMessageController } from '../controllers/ComposeMessageController';
import { messageSubjects, composeTexts as texts } from '../texts/composeTexts';

/** A new message to the bank. */
export const ComposeMessagePage = observer(function ComposeMessagePage() {
  const [draft] = useState(() => new ComposeMessageController());
  const { form, giveUp } = draft;
  const leave = useLeaveQuestion(form, giveUp);
  useTrackedPage('Secure Message Center', { loggedIn: true });
  return (
    <Form refusals={form.refusals}>
      <SettingsBackgroundPage
        testID="smcComposeMsgScreen"
        header={<BackIconButton testID="smcComposeBackButton" onPress={leave} />}
        title={texts.title}
      >
        <MessageSubjectSelector
          testID="smcIssuesListDropdownKey"
          label={texts.subject}
          aria-label={texts.selectSubjectAccessibility}
          hint={texts.selectSubject}
          items={subjectItems()}
          value={form.values.subject}
          maxListHeight={350}
          hasError={form.errors.subject !== undefined}
          onChange={subject => form.change({ subject })}
        />
        <MessageForm
          draft={draft}
          texts={texts}
          onCancel={leave}
          fieldTestID="smctextField"
          sendTestID="onContinueSmcComposeButtons"
        />
      </SettingsBackgroundPage>
    </Form>
  );
});

const subjectItems = () => messageSubjects().map(subject => ({ value: subject, label: subject }));
