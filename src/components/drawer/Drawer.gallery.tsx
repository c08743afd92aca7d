import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/design-system/buttons/DesignButton';
import { Example, GalleryPart } from '@/design-system/gallery/GalleryPart';
import { screenSize } from '@/design-system/scaling/screenSize';
import { AppText } from '@/design-system/text/AppText';
import { colors } from '@/design-system/theme/colors';
import { PageFrame } from '../frames/PageFrame';
import { SettingsBackgroundPage } from '../frames/SettingsBackgroundPage';
import { AnimatedDrawer } from './AnimatedDrawer';
import { SideDrawerScreenPanel } from './SideDrawerScreenPanel';
import type { ZoomOutMenuTransition } from './ZoomOutMenuTransition';

type Place = 'home' | 'menu' | 'profile';

export default observer(function DrawerGallery() {
  const [place, setPlace] = useState<Place>('home');
  return (
    <GalleryPart title="Side menu">
      <Example name="AnimatedDrawer, SideDrawerScreenPanel">
        <View style={styles.phone}>
          <AnimatedDrawer
            isOpen={place !== 'home'}
            onTapClose={() => setPlace('home')}
            slideDistance={screenSize.width * (place === 'profile' ? 0.75 : 0.65)}
            backLayerColor={colors.accentTeal}
            middleLayerColor={colors.brandTeal}
            dimColor={place === 'profile' ? colors.lineGrey : undefined}
            menu={
              <SideDrawerScreenPanel
                isOpen={place !== 'home'}
                isMenuAway={place === 'profile'}
                color={colors.textNavy}
                menu={leavingMenu}
              >
                {place === 'profile' ? (
                  <SettingsBackgroundPage title="Edit your profile" onBack={() => setPlace('menu')}>
                    <AppText>Jane Roe</AppText>
                  </SettingsBackgroundPage>
                ) : (
                  <PageFrame title="More" isDark left={screenSize.width * 0.3}>
                    <PrimaryButton size="small" onPress={() => setPlace('profile')}>
                      Edit your profile
                    </PrimaryButton>
                  </PageFrame>
                )}
              </SideDrawerScreenPanel>
            }
          >
            <PageFrame title="Home">
              <AppText>Your balance is $12.50.</AppText>
              <PrimaryButton onPress={() => setPlace('menu')}>More</PrimaryButton>
            </PageFrame>
          </AnimatedDrawer>
        </View>
      </Example>
    </GalleryPart>
  );
});

const leavingMenu = ({ opacity }: ZoomOutMenuTransition) => (
  <Animated.View style={[styles.rows, { opacity }]}>
    <AppText color="white">Edit your profile</AppText>
  </Animated.View>
);

const styles = StyleSheet.create({
  rows: { padding: 120 },
  phone: { height: 568, alignSelf: 'stretch', marginHorizontal: -20 },
});
