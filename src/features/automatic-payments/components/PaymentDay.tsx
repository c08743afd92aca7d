import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import type { ToolTip } from '@/components/tool-tips/showToolTip';
import { ToolTipButton } from '@/components/tool-tips/ToolTipButton';
import { fillHtml } from '@/content/placeholders/fillValues';
import { AccountDetailsNotifier } from '@/core/account/AccountDetailsNotifier';
import { controllerOf } from '@/core/scopes/useController';
import { ordinalDay, ordinalDayNumber } from '@/core/util/dates/dateTexts';
import { AppText } from '@/design-system/text/AppText';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { autoPayDayTexts, dueDayTipTexts } from '../texts/autoPayTexts';

interface PaymentDayProps {
  label: string;
  /** "15th of the month" */
  children: string;
  toolTip: ToolTip;
  helpLabel: string;
  testID?: string;
}

/** When is paid, with an explanation. */
export const PaymentDay = observer(function PaymentDay(props: PaymentDayProps) {
  const { label, children, toolTip, helpLabel, testID } = props;
  const { accent } = useDesignTheme().colors;
  return (
    <View style={styles.row}>
      <View style={styles.label}>
        <AppText token="bodyText1" letterSpacing={0}>
          {label}
        </AppText>
        <ToolTipButton aria-label={helpLabel} testID={testID} color={accent} toolTip={toolTip} />
      </View>
      <AppText token="headline10" letterSpacing={0} style={styles.day}>
        {children}
      </AppText>
    </View>
  );
});

/** Call it while drawing. */
export const dayOfTheMonth = (day: number) => `${ordinalDayNumber(day)} ${autoPayDayTexts.ofTheMonth}`;

/** Tells what the due day has to do with it. Call it while drawing. */
export function dueDayTip(dueDay: number): ToolTip {
  const message = controllerOf(AccountDetailsNotifier).isDueDayFixed ? 'fixedDayMessage' : 'message';
  return {
    title: dueDayTipTexts.title,
    message: fillHtml(dueDayTipTexts[message], { formattedDueDate: dueDay ? ordinalDay(dueDay) : '' }),
    closeLabel: dueDayTipTexts.close,
  };
}

const styles = StyleSheet.create({
  // On narrow phones the day goes below its label.
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 6, rowGap: 4 },
  label: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  day: { marginLeft: 'auto' },
});
