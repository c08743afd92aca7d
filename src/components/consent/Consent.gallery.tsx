import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { electronicCommunicationsAgreement } from '@/content/legal/documents/electronicCommunicationsAgreement';
import { PrimaryButton, SecondaryButton } from '@/design-system/buttons/DesignButton';
import { Example, ExampleOnBothPages, GalleryPart } from '@/design-system/gallery/GalleryPart';
import { ConsentCheckRow } from './ConsentCheckRow';
import { showTermsSheet } from './showTermsSheet';
import { TermsBox } from './TermsBox';

const label = 'I have read and agree to the <a href="/balance-transfer-terms.html">balance transfer terms</a>.';

export default observer(function ConsentGallery() {
  return (
    <GalleryPart title="Consent">
      <ExampleOnBothPages name="Go on without checking it">
        <Sample />
      </ExampleOnBothPages>
      <ExampleOnBothPages name="TermsBox">
        <TermsBox html={electronicCommunicationsAgreement} onEmail={() => undefined} onPrint={() => undefined} />
      </ExampleOnBothPages>
      <Example name="showTermsSheet">
        <SecondaryButton onPress={showSampleTerms}>Read the terms</SecondaryButton>
      </Example>
    </GalleryPart>
  );
});

const showSampleTerms = () =>
  showTermsSheet({
    title: 'Terms',
    html: electronicCommunicationsAgreement,
    name: 'Sample Terms',
    email: async () => undefined,
    print: () => undefined,
  });

const Sample = observer(function Sample() {
  const [isChecked, setChecked] = useState(false);
  const [isMissed, setMissed] = useState(false);
  return (
    <View style={styles.sample}>
      <ConsentCheckRow
        isChecked={isChecked}
        onChange={setChecked}
        label={label}
        errorText={isMissed ? 'Please agree to the terms to continue.' : undefined}
      />
      <PrimaryButton onPress={() => setMissed(true)}>Continue</PrimaryButton>
    </View>
  );
});

const styles = StyleSheet.create({ sample: { alignSelf: 'stretch', gap: 12 } });
