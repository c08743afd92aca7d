import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { AmountField } from '@/components/fields/AmountField';
import { FieldError } from '@/components/fields/FieldError';
import { spokenErrorText } from '@/components/fields/spokenTexts';
import { WhiteCard } from '@/components/frames/WhiteCard';
import { entryOf } from '@/core/records/json';
import { acceptOnly, limitLength } from '@/core/util/input/characterFilters';
import { currencyInputFormatter } from '@/core/util/input/inputFormatters';
import { InlineLinkWithIcon } from '@/design-system/buttons/InlineLinkWithIcon';
import { CustomCheckBox } from '@/design-system/controls/CustomCheckBox';
import { AppText } from '@/design-system/text/AppText';
import { ProfileRoutes } from '@/navigation/destinations/ProfileRoutes';
import type { CardAlertUpdateController } from '../controllers/CardAlertUpdateController';
import { primaryCardholder } from '../data/alertPreferences';
import {
  alertAmountTexts,
  alertChannelTexts,
  alertContactTexts,
  alertTitles,
  buyerAlertBoxTexts,
  ownAlertBoxTexts,
} from '../texts/cardAlertTexts';

interface AlertChoicesProps {
  alert: CardAlertUpdateController;
  /** The cardholder or the number of a buyer. */
  person: number;
}

/** Above which amount and by which ways somebody's alert goes out. */
export const AlertChoices = observer(function AlertChoices({ alert, person }: AlertChoicesProps) {
  return (
    <WhiteCard>
      <AppText role="heading" aria-level={2} token="headline10">
        {alertTitles[alert.type]}
      </AppText>
      {alert.isAmountAlert ? <AlertAmount alert={alert} person={person} /> : null}
      <AppText token="bodyText1">{alertChannelTexts.heading}</AppText>
      <AlertChannelRow
        alert={alert}
        person={person}
        channel="email"
        edit={() => ProfileRoutes.pushEditEmail({ fromCardAlerts: true })}
      />
      <AlertChannelRow
        alert={alert}
        person={person}
        channel="text"
        edit={() => ProfileRoutes.pushEditPhoneNumber({ fromCardAlerts: true })}
      />
    </WhiteCard>
  );
});

const AlertAmount = observer(function AlertAmount({ alert, person }: AlertChoicesProps) {
  const isTooLow = alert.isAmountTooLow(person);
  return (
    <View>
      <View style={styles.row}>
        <AppText token="bodyText1">{alertAmountTexts.label}</AppText>
        <View style={styles.amount}>
          <AmountField
            testID={person === primaryCardholder ? 'accountAlertsEnterAmount' : 'auth_buyer_edit_field'}
            aria-label={entryOf(alertAmountTexts, alert.type) ?? ''}
            value={alert.form.values[person].amount}
            hasError={isTooLow}
            formatters={wholeDollars}
            onChangeText={amount => alert.changeAmount(person, amount)}
          />
        </View>
      </View>
      {isTooLow ? (
        <View style={styles.error}>
          <FieldError aria-label={spokenErrorText(alertAmountTexts.tooLow)}>{alertAmountTexts.tooLow}</FieldError>
        </View>
      ) : null}
    </View>
  );
});

/** Up to $99,999,999. */
const wholeDollars = [acceptOnly(/[\d.]/), limitLength(8), currencyInputFormatter(0)];

interface AlertChannelRowProps extends AlertChoicesProps {
  channel: 'email' | 'text';
  edit(): void;
}

const AlertChannelRow = observer(function AlertChannelRow(props: AlertChannelRowProps) {
  const { alert, person, channel, edit } = props;
  const isOn = alert.form.values[person][channel];
  const isOwn = person === primaryCardholder;
  const boxTexts = isOwn ? ownAlertBoxTexts : buyerAlertBoxTexts;
  return (
    <View style={styles.row}>
      <AppText token="headline10" style={styles.label}>
        {`${alertChannelTexts[channel]}:`}
      </AppText>
      <InlineLinkWithIcon
        aria-label={
          channel === 'email' ? alertContactTexts.editEmailAccessibility : alertContactTexts.editPhoneAccessibility
        }
        onPress={edit}
      >
        {alertContactTexts.edit}
      </InlineLinkWithIcon>
      <CustomCheckBox
        testID={channel === 'email' ? 'email_checkbox' : 'phoneNumberCheckbox'}
        size={20}
        label={boxTexts[`${channel}${isOn ? 'On' : 'Off'}`]}
        isChecked={isOn}
        onChange={isChecked => alert.setChannel(person, channel, isChecked)}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 20, minHeight: 32 },
  label: { flex: 1 },
  error: { alignItems: 'flex-end' },
  amount: { flex: 1, maxWidth: 130, marginLeft: 'auto' },
});
