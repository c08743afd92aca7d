import { observer } from 'mobx-react-lite';
import { type ReactElement, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { session } from '@/core/session/Session';
import { PrimaryButton, SecondaryButton } from '@/design-system/buttons/DesignButton';
import { Example, GalleryPart } from '@/design-system/gallery/GalleryPart';
import { AppText } from '@/design-system/text/AppText';
import { colors } from '@/design-system/theme/colors';
import { LoaderService } from '../loader/LoaderService';
import { type OverlayOptions, OverlayRegistry } from './OverlayRegistry';

export default observer(function OverlaysGallery() {
  const [answer, setAnswer] = useState('none');
  const ask = async (options?: OverlayOptions) => {
    setAnswer('waiting');
    setAnswer((await OverlayRegistry.show<string>(drawQuestion, options)) ?? 'none');
  };
  return (
    <GalleryPart title="Overlays">
      <AppText>{`Answer: ${answer}`}</AppText>
      <Example name="Closed by the system's back, and together with its page">
        <PrimaryButton onPress={() => ask()}>Ask</PrimaryButton>
      </Example>
      <Example name="Has to be answered">
        <PrimaryButton onPress={() => ask({ onBack: 'ignore' })}>Insist</PrimaryButton>
      </Example>
      <Example name="Leaves the page in use">
        <PrimaryButton onPress={() => ask({ passesTouches: true })}>Remark</PrimaryButton>
      </Example>
      <Example name="Gone with the session">
        <PrimaryButton onPress={logOutBelowAll}>Log out below all of them</PrimaryButton>
      </Example>
    </GalleryPart>
  );
});

function logOutBelowAll() {
  void OverlayRegistry.show(drawQuestion);
  LoaderService.showLoader();
  setTimeout(() => session.end(), 1500);
}

const drawQuestion = (close: (answer?: string) => void): ReactElement => (
  <View style={styles.sheet} role="dialog" aria-label="Question">
    <AppText>Go on?</AppText>
    <PrimaryButton onPress={() => close('yes')}>Yes</PrimaryButton>
    <SecondaryButton onPress={() => OverlayRegistry.show(drawQuestion)}>Another question</SecondaryButton>
  </View>
);

const styles = StyleSheet.create({
  sheet: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    padding: 24,
    gap: 16,
    backgroundColor: colors.white,
    boxShadow: '0 0 24px #0005',
  },
});
