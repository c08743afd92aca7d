import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PrimaryButton, SecondaryButton } from '@/design-system/buttons/DesignButton';
import { Example, GalleryPart } from '@/design-system/gallery/GalleryPart';
import { AppText } from '@/design-system/text/AppText';
import { BrandHeaderRow } from './BrandHeaderRow';
import { PageFrame } from './PageFrame';
import { SecondaryPageAppBar } from './SecondaryPageAppBar';
import { SettingsBackgroundPage } from './SettingsBackgroundPage';

const nothing = () => undefined;
const accountLine = 'Harbor Home\nHarbor Home Credit Card •1234';

export default observer(function PageFramesGallery() {
  return (
    <GalleryPart title="Page frames">
      <SmallPhone name="SettingsBackgroundPage">
        <SettingsBackgroundPage title="Edit your address" onBack={nothing}>
          <SampleContent />
          <PrimaryButton onPress={nothing}>Save</PrimaryButton>
          <SecondaryButton onPress={nothing}>Cancel</SecondaryButton>
        </SettingsBackgroundPage>
      </SmallPhone>
      <SmallPhone name="PageFrame">
        <PageFrame title="Your rewards" header={<SecondaryPageAppBar title={accountLine} onBack={nothing} />}>
          <SampleContent />
          <PrimaryButton onPress={nothing}>Redeem</PrimaryButton>
        </PageFrame>
      </SmallPhone>
      <SmallPhone name="Before sign-in">
        <PageFrame title="Let’s find your account" header={<BrandHeaderRow onBack={nothing} />}>
          <SampleContent />
          <PrimaryButton onPress={nothing}>Continue</PrimaryButton>
        </PageFrame>
      </SmallPhone>
    </GalleryPart>
  );
});

const SampleContent = observer(function SampleContent() {
  return (
    <AppText>
      We’ll send your cards and letters to this address from now on. Cards that are on their way already arrive at the
      old one. It can take up to two days until every letter knows.
    </AppText>
  );
});

/** A frame on the smallest screen that we support. */
const SmallPhone = observer(function SmallPhone({ name, children }: { name: string; children: ReactNode }) {
  return (
    <Example name={name}>
      <View style={styles.phone}>{children}</View>
    </Example>
  );
});

const styles = StyleSheet.create({
  phone: { height: 568, alignSelf: 'stretch', marginHorizontal: -20 },
});
