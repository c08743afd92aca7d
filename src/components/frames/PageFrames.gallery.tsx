import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { PrimaryButton, SecondaryButton } from '@/design-system/buttons/DesignButton';
import { InlineLinkWithIcon } from '@/design-system/buttons/InlineLinkWithIcon';
import { TwoButtonColumn } from '@/design-system/buttons/TwoButtonColumn';
import { Example, GalleryPart } from '@/design-system/gallery/GalleryPart';
import { AppText } from '@/design-system/text/AppText';
import { AmountRow } from '../lists/AmountRow';
import { AccountHeaderBanner } from './AccountHeaderBanner';
import { BeforeSignInPage } from './BeforeSignInPage';
import { ListPageHead } from './ListPageHead';
import { PageFrame } from './PageFrame';
import { PageGround } from './PageGround';
import { PageList } from './PageList';
import { SettingsBackgroundPage } from './SettingsBackgroundPage';
import { WhiteCard } from './WhiteCard';

const nothing = () => undefined;

export default observer(function PageFramesGallery() {
  return (
    <GalleryPart title="Page frames">
      <SmallPhone name="SettingsBackgroundPage, and a white card on it">
        <SettingsBackgroundPage title="Edit your address" onBack={nothing} footer={<Buttons />}>
          <AppText>We’ll send your cards and letters to this address from now on.</AppText>
          <WhiteCard>
            <AppText>12 Harbor Street, Springfield</AppText>
            <InlineLinkWithIcon onPress={nothing}>Change</InlineLinkWithIcon>
          </WhiteCard>
        </SettingsBackgroundPage>
      </SmallPhone>
      <SmallPhone name="PageFrame, on a phone with a camera in its screen">
        <SafeAreaInsetsContext value={{ top: 59, bottom: 34, left: 0, right: 0 }}>
          <PageFrame title="Your rewards" header={<AccountHeaderBanner onBack={nothing} />} footer={<Buttons />}>
            <AppText>You have 1,250 points. They are yours for as long as you use the card.</AppText>
            <WhiteCard>
              <AppText>Take $12.50 off your next statement.</AppText>
            </WhiteCard>
          </PageFrame>
        </SafeAreaInsetsContext>
      </SmallPhone>
      <SmallPhone name="PageList with its ListPageHead">
        <PageGround>
          <PageList
            data={['03/05/2024', '02/05/2024']}
            renderItem={({ item }) => (
              <View style={styles.row}>
                <AmountRow title={item} note="Online payment" amount="$50.00" onPress={nothing} />
              </View>
            )}
            ListHeaderComponent={<ListPageHead title="Payment activity" onBack={nothing} />}
          />
        </PageGround>
      </SmallPhone>
      <SmallPhone name="Before sign-in">
        <BeforeSignInPage
          title="Let’s find your account"
          background={{ url: null, assetPath: 'assets/images/ui_images/dashBoardBG.png' }}
          wave={{ url: null, assetPath: 'assets/images/ui_images/wave.png' }}
          onBack={nothing}
          buttons={<PrimaryButton onPress={nothing}>Continue</PrimaryButton>}
        >
          <AppText>Have your card at hand. The number is on its front.</AppText>
        </BeforeSignInPage>
      </SmallPhone>
    </GalleryPart>
  );
});

const Buttons = observer(function Buttons() {
  return (
    <TwoButtonColumn>
      <PrimaryButton onPress={nothing}>Save</PrimaryButton>
      <SecondaryButton onPress={nothing}>Cancel</SecondaryButton>
    </TwoButtonColumn>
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
  // With their own room, the texts of the rows stand below those of the page.
  row: { marginHorizontal: 14 },
});
