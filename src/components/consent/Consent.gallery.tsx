import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/design-system/buttons/DesignButton';
import { ExampleOnBothPages, GalleryPart } from '@/design-system/gallery/GalleryPart';
import { ConsentCheckRow } from './ConsentCheckRow';

const label = 'I have read and agree to the <a href="/balance-transfer-terms.html">balance transfer terms</a>.';

export default observer(function ConsentGallery() {
  return (
    <GalleryPart title="Consent">
      <ExampleOnBothPages name="Go on without checking it">
        <Sample />
      </ExampleOnBothPages>
    </GalleryPart>
  );
});

const Sample = observer(function Sample() {
  const [isChecked, setChecked] = useState(false);
  const [isMissed, setMissed] = useState(false);
  return (
    <View style={styles.sample}>
      <ConsentCheckRow
        isChecked={isChecked}
        onChange={setChecked}
        isMissed={isMissed}
        label={label}
        errorText="Please agree to the terms to continue."
      />
      <PrimaryButton onPress={() => setMissed(true)}>Continue</PrimaryButton>
    </View>
  );
});

const styles = StyleSheet.create({ sample: { alignSelf: 'stretch', gap: 12 } });
