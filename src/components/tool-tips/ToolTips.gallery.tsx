import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/design-system/buttons/DesignButton';
import { Example, GalleryPart } from '@/design-system/gallery/GalleryPart';
import { AppText } from '@/design-system/text/AppText';
import { showToolTip } from './showToolTip';
import { ToolTipButton } from './ToolTipButton';

const title = 'Why do I need this?';
const message =
  '<p>To protect your privacy, we use your Social Security Number (SSN) to verify your identity. Please enter the form of identification you used when you applied for your account.</p>';

export default observer(function ToolTipsGallery() {
  return (
    <GalleryPart title="Tool tips">
      <Example name="ToolTipButton, behind what it explains">
        <View style={styles.row}>
          <AppText>Last 4 digits of SSN</AppText>
          <ToolTipButton aria-label="About your SSN" toolTip={{ title, message }} />
        </View>
      </Example>
      <Example name="Over a page that stays clear">
        <PrimaryButton onPress={() => showToolTip({ title, message, isPageClear: true })}>Why this day?</PrimaryButton>
      </Example>
      <Example name="With a title">
        <PrimaryButton onPress={() => showToolTip({ title, message })}>Why?</PrimaryButton>
      </Example>
      <Example name="Without one">
        <PrimaryButton onPress={() => showToolTip({ message: 'Please enter your credit card number.' })}>
          Which number?
        </PrimaryButton>
      </Example>
      <Example name="Longer than the screen">
        <PrimaryButton onPress={() => showToolTip({ title, message: message.repeat(6) })}>Tell me all</PrimaryButton>
      </Example>
    </GalleryPart>
  );
});

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 8 } });
