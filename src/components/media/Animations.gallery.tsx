/*
 * Lets one replay the firework and the confetti by hand. The animations play once per mounting, so
 * each button raises a number that serves as a `key`, and React mounts a new one in place of the
 * old.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { EnvironmentEndpoints } from '@/core/environment/EnvironmentEndpoints';
import { PrimaryButton } from '@/design-system/buttons/DesignButton';
import { Example, GalleryPart } from '@/design-system/gallery/GalleryPart';
import { AppText } from '@/design-system/text/AppText';
import { AnimationFileView } from './AnimationFileView';
import { FallingConfetti } from './FallingConfetti';

/**
 * Without a `url` there is nothing to load, and `AnimationFileView` goes straight to its built-in
 * animation for this path.
 */
const confetti = { url: null, assetPath: 'assets/images/ui_images/just_confetti.gif' };
const firework = {
  url: `${EnvironmentEndpoints.contentBaseUrl}/firework.gif`,
  assetPath: 'assets/images/ui_images/success_firework.gif',
};

export default observer(function AnimationsGallery() {
  const [round, setRound] = useState(0);
  // 0 means that no confetti was asked for yet, so none falls when the gallery opens.
  const [rain, setRain] = useState(0);
  // Kept here rather than in the keyed view, so it adds up over the rounds. A round cut short by
  // another tap is replaced before it can count.
  const [finished, setFinished] = useState(0);
  return (
    <View style={styles.page}>
      <GalleryPart title="Animations">
        <Example name="The bank's firework, or ours where that is missing">
          <AnimationFileView
            key={round}
            source={firework}
            style={styles.firework}
            onFinished={() => setFinished(count => count + 1)}
          />
          <AppText token="bodyText2">{`Finished: ${finished}`}</AppText>
          <PrimaryButton onPress={() => setRound(round + 1)}>Firework</PrimaryButton>
        </Example>
        <Example name="Over the whole page">
          <PrimaryButton onPress={() => setRain(rain + 1)}>Confetti</PrimaryButton>
        </Example>
      </GalleryPart>
      {rain > 0 ? <FallingConfetti key={rain} source={confetti} /> : null}
    </View>
  );
});

/**
 * The page has to fill the space it gets, as the confetti is drawn as its last child, above the
 * examples. The firework needs a fixed size because its view takes its size from `style`.
 */
const styles = StyleSheet.create({ page: { flex: 1 }, firework: { width: 155, height: 150 } });
