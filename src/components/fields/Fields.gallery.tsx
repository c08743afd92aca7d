import { makeAutoObservable } from 'mobx';
import { observer } from 'mobx-react-lite';
import { type ComponentType, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { limitLength } from '@/core/util/input/characterFilters';
import { currencyInputFormatter, separatorInputFormatter } from '@/core/util/input/inputFormatters';
import { maskedInputFormatter } from '@/core/util/input/maskedInputFormatter';
import { Example, ExampleOnBothPages, GalleryPart } from '@/design-system/gallery/GalleryPart';
import { AmountField } from './AmountField';
import { EditBox, type EditBoxProps } from './EditBox';
import { CounterEditBox, MaskedTextField, PasswordEditBox, PasswordRuleField } from './editBoxFamily';
import { SearchField } from './SearchField';
import { TextBox } from './TextBox';

const nothing = () => undefined;

type SampleProps = Partial<EditBoxProps> & { label: string; Field?: ComponentType<EditBoxProps> };

/** As on a real page: a controller keeps what is typed, and takes the error away meanwhile. */
class FieldController {
  constructor(
    public value = '',
    public errorText?: string,
  ) {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  change(value: string) {
    this.value = value;
    this.errorText = undefined;
  }
}

const Sample = observer(function Sample({ Field = EditBox, value, errorText, ...props }: SampleProps) {
  const [field] = useState(() => new FieldController(value, errorText));
  return <Field {...props} value={field.value} errorText={field.errorText} onChangeText={field.change} />;
});

const AmountSample = observer(function AmountSample(props: { value?: string; hasError?: boolean; testID: string }) {
  const [field] = useState(() => new FieldController(props.value));
  return (
    <View style={styles.amount}>
      <AmountField
        {...props}
        aria-label="Enter amount"
        value={field.value}
        onChangeText={field.change}
        formatters={[limitLength(11), currencyInputFormatter(0)]}
      />
    </View>
  );
});

const SearchSample = observer(function SearchSample() {
  const [field] = useState(() => new FieldController());
  return (
    <View style={styles.fields}>
      <SearchField aria-label="Search" placeholder="Search" value={field.value} onChangeText={field.change} />
    </View>
  );
});

const States = observer(function States() {
  return (
    <View style={styles.fields}>
      <Sample label="First Name" testID="empty" />
      <Sample label="Address Line 1" value="1250 Harbor Boulevard, Apartment 42" />
      <Sample label="ZIP Code" value="1000" errorText="Please enter a valid 5 digit ZIP code." />
      <Sample label="Last 4 Digits of SSN" errorText="Please enter information and try again." keyboard="number" />
      <Sample
        label="Email"
        keyboard="email"
        value="jane.roe"
        errorText="The information you entered does not match our records. Please confirm that your information is accurate and try again."
      />
      <Sample label="Username" value="jane_roe" disabled />
    </View>
  );
});

const BoxSample = observer(function BoxSample({ errorText }: { errorText?: string }) {
  const [field] = useState(() => new FieldController('', errorText));
  return (
    <View style={styles.box}>
      <TextBox
        label="Your message"
        hint="Enter your message here"
        maxLength={200}
        hasError={field.errorText !== undefined}
        value={field.value}
        onChangeText={field.change}
      />
    </View>
  );
});

export default observer(function FieldsGallery() {
  return (
    <GalleryPart title="Fields">
      <ExampleOnBothPages name="Every state">
        <States />
      </ExampleOnBothPages>
      <Example name="Kinds of fields">
        <View style={styles.fields}>
          <Sample
            label="Mobile Number"
            testID="mobilePhoneField"
            keyboard="number"
            value="555-123-4567"
            formatters={[maskedInputFormatter('###-###-####')]}
          />
          <Sample
            Field={CounterEditBox}
            label="Credit Card Account Number"
            testID="caCardNumberKey"
            keyboard="number"
            action={{ icon: 'camera', onPress: nothing }}
            toolTip={{ onPress: nothing }}
          />
          <Sample
            Field={PasswordEditBox}
            label="Expiration Date"
            testID="caCardExDateKey"
            value="12/28"
            secret="untilShown"
            formatters={[separatorInputFormatter('XX/XX', '/')]}
            toolTip={{ onPress: nothing }}
          />
          <Sample Field={MaskedTextField} label="Alternate Identification Number" value="A12345" secret="always" />
          <Sample Field={PasswordRuleField} label="New Password" testID="newPassword" autoComplete="new-password" />
        </View>
      </Example>
      <ExampleOnBothPages name="TextBox">
        <BoxSample />
        <BoxSample errorText="It is missing." />
      </ExampleOnBothPages>
      <ExampleOnBothPages name="SearchField">
        <SearchSample />
      </ExampleOnBothPages>
      <Example name="Amounts">
        <AmountSample testID="emptyAmount" />
        <AmountSample testID="filledAmount" value="$1,250" />
        <AmountSample testID="wrongAmount" value="$0" hasError />
      </Example>
    </GalleryPart>
  );
});

const styles = StyleSheet.create({
  fields: { alignSelf: 'stretch', gap: 20 },
  amount: { width: 148 },
  box: { alignSelf: 'stretch' },
});
