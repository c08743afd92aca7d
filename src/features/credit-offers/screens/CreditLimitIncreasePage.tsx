/*
 * Collects the annual income for a credit limit request and hands it to a controller that lives as
 * long as the page. The field writes into the controller's form, whose refusals go to the
 * surrounding Form. The form's own submit event and the button both end in the same
 * `increase.submit()`, so what follows is decided in the controller and not here.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { useTrackedPage } from '@/analytics/useTrackedPage';
import { Form } from '@/components/fields/Form';
import { FormField } from '@/components/fields/FormField';
import { SettingsBackgroundPage } from '@/components/frames/SettingsBackgroundPage';
import { showToolTip } from '@/components/tool-tips/showToolTip';
import { limitLength } from '@/core/util/input/characterFilters';
import { currencyInputFormatter } from '@/core/util/input/inputFormatters';
import { PrimaryButton } from '@/design-system/buttons/DesignButton';
import { DesignHtmlText } from '@/design-system/html/DesignHtmlText';
import { router } from '@/navigation/Router';
import { CreditLimitIncreaseController } from '../controllers/CreditLimitIncreaseController';
import { incomeTipTexts, creditLimitTexts as texts } from '../texts/creditLimitTexts';

/** Asks the bank for a higher credit limit. */
export const CreditLimitIncreasePage = observer(function CreditLimitIncreasePage() {
  // Created lazily once per mount; building it directly in the render would throw away the typed
  // income each time the page renders.
  const [increase] = useState(() => new CreditLimitIncreaseController());
  const { form } = increase;
  useTrackedPage('Request Credit Limit Increase', { loggedIn: true });
  // Form wraps the whole page so that the field and the button sit inside it. The income
  // formatters are a module constant, shared by all renders; their limit of 10 is the length of
  // "$9,999,999": one sign, seven digits, two commas.
  return (
    <Form refusals={form.refusals} onSubmit={() => increase.submit()}>
      <SettingsBackgroundPage title={texts.title} onBack={() => router.pop()}>
        <DesignHtmlText html={texts.description} token="bodyText1" />
        <FormField
          form={form}
          name="income"
          label={texts.income}
          aria-label={texts.spokenIncome}
          testID="creditLimitIncreaseInputField"
          inputTestID="incomeFieldKey"
          keyboard="number"
          selectTextOnFocus
          formatters={incomeFormatters}
          toolTip={{ 'aria-label': incomeTipTexts.title, onPress: () => showToolTip(incomeTipTexts) }}
        />
        <PrimaryButton testID="submitKey" aria-label={texts.submitAccessibility} onPress={() => increase.submit()}>
          {texts.submit}
        </PrimaryButton>
      </SettingsBackgroundPage>
    </Form>
  );
});

// Up to $9,999,999.
const incomeFormatters = [limitLength(10), currencyInputFormatter(0)];
