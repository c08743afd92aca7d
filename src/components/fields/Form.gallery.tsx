import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { maskedInputFormatter } from '@/core/util/input/maskedInputFormatter';
import { PrimaryButton, SecondaryButton } from '@/design-system/buttons/DesignButton';
import { SettingsBackgroundPage } from '../frames/SettingsBackgroundPage';
import { EditBox } from './EditBox';

const nothing = () => undefined;
const labels = ['Mobile Number', 'Home Number', 'Work Number', 'Other Number'];
const formatters = [maskedInputFormatter('###-###-####')];

/** A whole page, to see that nothing covers the field in use. */
export default observer(function FormGallery() {
  const [numbers, setNumbers] = useState<Record<string, string>>({ 'Mobile Number': '555-123-4567' });
  return (
    <SettingsBackgroundPage title="Edit your phone numbers" onBack={nothing}>
      {labels.map(label => (
        <EditBox
          key={label}
          label={label}
          keyboard="number"
          formatters={formatters}
          value={numbers[label] ?? ''}
          onChangeText={number => setNumbers({ ...numbers, [label]: number })}
        />
      ))}
      <PrimaryButton onPress={nothing}>Save</PrimaryButton>
      <SecondaryButton onPress={nothing}>Cancel</SecondaryButton>
    </SettingsBackgroundPage>
  );
});
