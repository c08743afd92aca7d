import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { useTrackedPage } from '@/analytics/useTrackedPage';
import { FormField } from '@/components/fields/FormField';
import { showToolTip } from '@/components/tool-tips/showToolTip';
import { limitLength } from '@/core/util/input/characterFilters';
import { currencyInputFormatter } from '@/core/util/input/inputFormatters';
import { DesignHtmlText } from '@/design-system/html/DesignHtmlText';
import { ProfileForm } from '../components/ProfileForm';
import { ProfilePage } from '../components/ProfilePage';
import { EditIncomeController } from '../controllers/EditIncomeController';
import { editIncomeTexts as texts } from '../texts/editIncomeTexts';

export const EditIncomePage = observer(function EditIncomePage() {
  const [income] = useState(() => new EditIncomeController());
  const { form } = income;
  useTrackedPage('Edit Income', { loggedIn: true });
  return (
    <ProfilePage title={texts.title}>
      {() => (
        <ProfileForm
          form={form}
          texts={texts}
          testIDs={['updateIncomeButtonKey', 'editIncomeCancelButton']}
          onSubmit={() => income.submit()}
        >
          <DesignHtmlText html={texts.description} token="bodyText1" hasMargins testID="creditLimitIncreaseDesc" />
          <FormField
            form={form}
            name="income"
            label={texts.income}
            aria-label={texts.incomeAccessibility}
            requiredText="Income is required"
            testID="IncomeTextField"
            errorTestID="semanticsIncomeKey"
            keyboard="number"
            selectTextOnFocus
            formatters={incomeFormatters}
            toolTip={{
              'aria-label': texts.toolTipLabel,
              onPress: () => showToolTip({ title: texts.toolTipTitle, message: texts.toolTip }),
            }}
          />
        </ProfileForm>
      )}
    </ProfilePage>
  );
});

const incomeFormatters = [limitLength(12), currencyInputFormatter(0)];
