/*
 * Shows the indicators with sample values. One `index` drives the step indicator and both
 * pagination indicators, so a press on the button moves them all together, while the countdown
 * ring runs by itself from the moment it is mounted.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/design-system/buttons/DesignButton';
import { Example, ExampleOnBothPages, GalleryPart } from '@/design-system/gallery/GalleryPart';
import { colors } from '@/design-system/theme/colors';
import { CountdownRing } from './CountdownRing';
import { PaginationIndicator } from './PaginationIndicator';
import { StepIndicator } from './StepIndicator';

/**
 * Three labels, to match the `count` of both pagination indicators and the modulo in the button.
 * Change them together.
 */
const steps = ['Requested', 'Shipped', 'Out for delivery'];

export default observer(function IndicatorsGallery() {
  // Runs 0, 1, 2 and back to 0, as (2 + 1) % 3 is 0, so the way back can be seen too.
  const [index, setIndex] = useState(0);
  return (
    <GalleryPart title="Steps and pages">
      <ExampleOnBothPages name="StepIndicator">
        <View style={styles.wide}>
          <StepIndicator labels={steps} currentStep={index} />
        </View>
      </ExampleOnBothPages>
      <Example name="PaginationIndicator of the agreement">
        <PaginationIndicator
          axis="horizontal"
          count={3}
          currentIndex={index}
          activeLength={40}
          thickness={6}
          activeColor={colors.plum}
        />
      </Example>
      <Example name="PaginationIndicator of the introduction">
        <PaginationIndicator axis="vertical" count={3} currentIndex={index} activeLength={40} thickness={10} />
      </Example>
      <Example name="CountdownRing">
        <CountdownRing durationMillis={60_000} />
      </Example>
      <PrimaryButton onPress={() => setIndex((index + 1) % 3)}>Next</PrimaryButton>
    </GalleryPart>
  );
});

const styles = StyleSheet.create({ wide: { alignSelf: 'stretch' } });
