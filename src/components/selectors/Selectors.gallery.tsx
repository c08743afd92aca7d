import { observer } from 'mobx-react-lite';
import { type ComponentType, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Example, ExampleOnBothPages, GalleryPart } from '@/design-system/gallery/GalleryPart';
import { AppText } from '@/design-system/text/AppText';
import { EditBox } from '../fields/EditBox';
import type { SelectorProps } from './SelectorProps';
import {
  CardSelector,
  DropdownSelector,
  ExpandableSelector,
  ItemDropdownSelector,
  MessageSubjectSelector,
  PaymentDueDateSelector,
} from './selectorFamily';
import { TabToggle } from './TabToggle';

const itemsOf = (...labels: string[]) => labels.map(label => ({ value: label, label }));

const accounts = [
  { value: 'a1', label: 'Checking ••••4821', spokenLabel: 'Checking 4 8 2 1' },
  { value: 'a2', label: 'Savings ••••0937', spokenLabel: 'Savings 0 9 3 7' },
  { value: 'a3', label: 'Joint account ••••5510', spokenLabel: 'Joint account 5 5 1 0' },
];

const longNames = [
  { value: 'b1', label: 'First Community Credit Union of Northern Harbor County ••••1180' },
  { value: 'b2', label: 'First Community Credit Union of Northern Harbor County ••••2296' },
];

const cards = [
  {
    value: 'c1',
    label: 'Jane Roe\nAmerican Express •1234',
    spokenLabel: 'Jane Roe American Express 1 2 3 4',
    icon: 'unlock',
  },
  {
    value: 'c2',
    label: 'Maximilian Featherstone-Roe\nAmerican Express •5678',
    spokenLabel: 'Maximilian Featherstone-Roe American Express 5 6 7 8',
    icon: 'lock',
  },
] as const;

const states = itemsOf(
  ...'Alabama,Alaska,Arizona,Arkansas,California,Colorado,Connecticut,Delaware,District of Columbia,Florida,Georgia,Hawaii,Idaho,Illinois,Indiana,Iowa,Kansas,Kentucky,Louisiana,Maine,Maryland,Massachusetts,Michigan,Minnesota,Mississippi,Missouri,Montana,Nebraska,Nevada,New Hampshire,New Jersey,New Mexico,New York,North Carolina,North Dakota,Ohio,Oklahoma,Oregon,Pennsylvania,Rhode Island,South Carolina,South Dakota,Tennessee,Texas,Utah,Vermont,Virginia,Washington,West Virginia,Wisconsin,Wyoming'.split(
    ',',
  ),
);

const subjects = itemsOf(
  'Fraud',
  'Late fees or finance charges',
  'Lost or stolen cards',
  'Payments',
  'Refund Check Request',
  'Request new or additional cards',
  'Change due date',
  'Transaction information',
  'Third party merchandise partners',
  'Website or mobile account center questions',
);

type SampleProps = Partial<SelectorProps> & Pick<SelectorProps, 'items'> & { Kind?: ComponentType<SelectorProps> };

const Sample = observer(function Sample({ Kind = ItemDropdownSelector, ...props }: SampleProps) {
  const [value, setValue] = useState(props.value);
  return <Kind {...props} value={value} onChange={setValue} />;
});

const PaymentSource = observer(function PaymentSource() {
  const [account, setAccount] = useState('a1');
  return (
    <>
      <ItemDropdownSelector
        label="Pay From"
        testID="paymentSource"
        items={accounts}
        value={account}
        onChange={setAccount}
      />
      <AppText token="bodyText2">{`Pays from ${account}`}</AppText>
    </>
  );
});

const States = observer(function States() {
  return (
    <View style={styles.fields}>
      <PaymentSource />
      <Sample label="State" hint="Select State" items={states} Kind={ExpandableSelector} />
      <Sample label="Relationship" items={itemsOf('Spouse', 'Child', 'Parent', 'Friend')} />
      <Sample label="State" hint="Select State" items={states} errorText="Please select your state" />
      <Sample label="State" value="Ohio" items={states} errorText="We do not serve this state yet." />
      <Sample label="Account" value="b2" items={longNames} />
      <Sample label="Country" value="United States" items={itemsOf('United States', 'Canada', 'Mexico')} disabled />
    </View>
  );
});

const Lists = observer(function Lists() {
  const [selected, setSelected] = useState<'scheduled' | 'past'>('scheduled');
  return (
    <View style={styles.fields}>
      <TabToggle
        tabs={[
          { name: 'scheduled', label: 'Scheduled', spokenLabel: 'Review scheduled payments' },
          { name: 'past', label: 'Past', spokenLabel: 'Review past payments' },
        ]}
        selected={selected}
        onChange={setSelected}
      />
    </View>
  );
});

export default observer(function SelectorsGallery() {
  return (
    <GalleryPart title="Selectors">
      <ExampleOnBothPages name="Every state">
        <States />
      </ExampleOnBothPages>
      <Example name="Among fields" isDark>
        <View style={styles.fields}>
          <EditBox label="City" value="Columbus" onChangeText={() => undefined} />
          <Sample label="State" value="Ohio" items={states} Kind={ExpandableSelector} />
          <EditBox label="ZIP Code" value="" onChangeText={() => undefined} />
        </View>
      </Example>
      <Example name="Kinds of selectors" isDark>
        <View style={styles.fields}>
          <Sample label="Card" value="c1" items={cards} Kind={CardSelector} />
          <Sample
            label="Payment due day"
            value="5th of the month"
            items={itemsOf('5th of the month', '12th of the month', '19th of the month')}
            Kind={PaymentDueDateSelector}
          />
          <Sample
            label="Identification"
            value="SSN"
            items={itemsOf('SSN', 'SIN', 'Alternate Identification')}
            Kind={DropdownSelector}
          />
        </View>
      </Example>
      <Example name="Two lists on one page">
        <Lists />
      </Example>
      <Example name="Low on the page, with a long list">
        <View style={styles.fields}>
          <Sample
            testID="lowSelector"
            hint="Select Subject"
            aria-label="Select a subject for your secure message"
            items={subjects}
            maxListHeight={350}
            Kind={MessageSubjectSelector}
          />
        </View>
      </Example>
    </GalleryPart>
  );
});

const styles = StyleSheet.create({ fields: { alignSelf: 'stretch', gap: 20 } });
