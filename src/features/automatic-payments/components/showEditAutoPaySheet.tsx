import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useTrackedPage } from '@/analytics/useTrackedPage';
import { BaseDialog } from '@/components/dialogs/BaseDialog';
import { showDialog } from '@/components/dialogs/showDialog';
import { Form } from '@/components/fields/Form';
import { AccountSummaryCache } from '@/core/account/AccountSummaryCache';
import { controllerOf, useController } from '@/core/scopes/useController';
import { PrimaryButton } from '@/design-system/buttons/DesignButton';
import { addAccountTo, chosenAccount, followAccounts } from '@/features/payments/controllers/chosenAccount';
import { sourceAndDateTexts } from '@/features/payments/texts/sourceAndDateTexts';
import { AutoPayRoutes } from '@/navigation/destinations/AutoPayRoutes';
import { topPage } from '@/navigation/PageTree';
import { router } from '@/navigation/Router';
import { AutoPayPreferences } from '../controllers/AutoPayPreferences';
import type { AutoPayChoice } from '../data/AutoPayChoice';
import { editTitleTexts, editAutoPayTexts as texts } from '../texts/editAutoPayTexts';
import { AutoPayAccountField } from './AutoPayAccountField';
import { AutoPayAmounts } from './AutoPayAmounts';

type Answer = AutoPayChoice | 'addAccount' | 'closed';

/**
 * Lets people choose another amount or account; undefined when they keep what they have. Who adds an account on the way
 * finds the sheet as they left it.
 */
export async function showEditAutoPaySheet(current: AutoPayChoice): Promise<AutoPayChoice | undefined> {
  const preferences = new AutoPayPreferences(current);
  const stopFollowing = followAccounts(preferences.form);
  const choice = await askFor(preferences);
  stopFollowing();
  return choice;
}

async function askFor(preferences: AutoPayPreferences): Promise<AutoPayChoice | undefined> {
  const page = topPage(router.tree);
  const answer = await showDialog<Answer>(close => <EditAutoPaySheet preferences={preferences} onAnswer={close} />, {
    backAnswer: 'closed',
  });
  if (answer !== 'addAccount') return answer === 'closed' ? undefined : answer;
  await addAccountTo(preferences.form, AutoPayRoutes.pushAddAutoPaySource);
  return topPage(router.tree) === page ? askFor(preferences) : undefined;
}

interface EditAutoPaySheetProps {
  preferences: AutoPayPreferences;
  onAnswer(answer: Answer): void;
}

const EditAutoPaySheet = observer(function EditAutoPaySheet({ preferences, onAnswer }: EditAutoPaySheetProps) {
  const { form } = preferences;
  const { isAutoPayEnrolled } = useController(AccountSummaryCache);
  useTrackedPage('Edit Autopay Page', { loggedIn: true });

  const update = () => {
    const balance = controllerOf(AccountSummaryCache).value?.payment.outstandingBalance;
    const accountError = chosenAccount(form) ? undefined : sourceAndDateTexts.selectPaymentSourceText;
    const choice = preferences.accept(balance ?? Number.POSITIVE_INFINITY, texts, accountError);
    if (choice) onAnswer(choice);
  };
  return (
    <Form refusals={form.refusals} onSubmit={update}>
      <BaseDialog
        type="wideSheet"
        title={isAutoPayEnrolled ? editTitleTexts.title : texts.title}
        closeLabel={texts.close}
        closeTestID="autoPayDialogCloseButton"
        onClose={() => onAnswer('closed')}
        buttons={
          <PrimaryButton testID="autoPayUpdateButton" aria-label={texts.updateAccessibility} onPress={update}>
            {texts.update}
          </PrimaryButton>
        }
      >
        <View style={styles.choices}>
          <AutoPayAmounts preferences={preferences} texts={texts} />
          <AutoPayAccountField form={form} onAddAccount={() => onAnswer('addAccount')} />
        </View>
      </BaseDialog>
    </Form>
  );
});

const styles = StyleSheet.create({ choices: { gap: 16 } });
