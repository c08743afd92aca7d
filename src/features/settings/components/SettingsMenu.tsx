/*
 * Draws the settings menu twice from one shared body: as a live page that scrolls and can be
 * tapped, and as a still picture that a transition fades and moves. The live page writes its
 * scroll offset into an object kept outside both components, and the picture reads it from there
 * to shift itself by the same amount. The body takes its groups from settingsMenu() and puts a
 * greeting above them and two buttons with the app version below.
 */
import { observer } from 'mobx-react-lite';
import { Animated, ScrollView, StyleSheet, View } from 'react-native';
import { withLogOutNotice } from '@/components/dialogs/withLogOutNotice';
import type { ZoomOutMenuTransition } from '@/components/drawer/ZoomOutMenuTransition';
import { PageGround } from '@/components/frames/PageGround';
import { usePageSpace } from '@/components/frames/usePageSpace';
import { LinkList } from '@/components/lists/LinkList';
import { AppVersionLabel } from '@/components/texts/AppVersionLabel';
import { fillText } from '@/content/placeholders/fillValues';
import { SharedDataRepository } from '@/core/account/SharedDataRepository';
import { useController } from '@/core/scopes/useController';
import { SecondaryButton } from '@/design-system/buttons/DesignButton';
import { screenSize } from '@/design-system/scaling/screenSize';
import { AppText } from '@/design-system/text/AppText';
import { SettingsRoutes } from '@/navigation/destinations/SettingsRoutes';
import { signOut } from '@/navigation/signOut';
import { appVersion } from '@/platform/appVersion';
import { OnShowContext } from '@/platform/OnShowContext';
import { lastLoginText } from '../controllers/lastLoginText';
import { settingsMenu } from '../controllers/settingsMenu';
import { settingsMenuTexts as texts } from '../texts/settingsMenuTexts';

/** How far the menu is scrolled: it is drawn twice, and both must stand at the same place. */
class MenuPlace {
  static readonly lifetime = 'session';

  /**
   * Stays 0 until the first scroll event. The class does not mark it as observable, so readers
   * should expect the value of the moment they render, not a redraw on each change.
   */
  offset = 0;
}

/** What is behind "More". The page that was left for it peeks in at the left. */
export const SettingsMenu = observer(function SettingsMenu() {
  const place = useController(MenuPlace);
  return (
    <PageGround isDark background={texts.background}>
      <ScrollView
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => {
          // The last value written remains after scrolling ends, which is what the picture needs.
          // On iOS it can be negative while the list is pulled past its top.
          place.offset = nativeEvent.contentOffset.y;
        }}
      >
        <MenuContent />
      </ScrollView>
    </PageGround>
  );
});

/** The menu as a mere picture, which makes room for a page and comes back after it. */
export const LeavingSettingsMenu = observer(function LeavingSettingsMenu(props: { transition: ZoomOutMenuTransition }) {
  const { opacity, translateY } = props.transition;
  const { offset } = useController(MenuPlace);
  // There is no ScrollView here: a menu scrolled by 240 gets a top margin of -240 instead, so the
  // same entries stand at the top edge. The translateY of the transition comes on top of that.
  return (
    <PageGround isDark background={texts.background}>
      <Animated.View style={{ marginTop: -offset, opacity, transform: [{ translateY }] }}>
        <OnShowContext value={{ get: () => false }}>
          <MenuContent />
        </OnShowContext>
      </Animated.View>
    </PageGround>
  );
});

/**
 * Calls settingsMenu() while rendering, so that this observer follows the observable values read
 * in there and redraws the entries when they change.
 */
const MenuContent = observer(function MenuContent() {
  // The left padding is a share of the screen instead of the usual side space: on a screen 400
  // wide, 120 stay free for the page that peeks in.
  const { top, side, bottom } = usePageSpace();
  const account = useController(SharedDataRepository).value;
  // The index can serve as key because settingsMenu() returns its groups in a fixed order. Without
  // account data the greeting is left out and the rest still appears.
  return (
    <View style={{ paddingTop: top, paddingLeft: screenSize.width * 0.3, paddingRight: side, paddingBottom: bottom }}>
      {account ? (
        <View style={styles.greeting}>
          <AppText role="heading" token="headline6">
            {fillText(texts.greeting, { firstName: account.firstName })}
          </AppText>
          <AppText token="bodyText2">{lastLoginText(account.lastLoginDate)}</AppText>
        </View>
      ) : null}
      {settingsMenu().map(({ title, entries }, index) => (
        <View key={index} style={styles.group}>
          {title ? (
            <AppText role="heading" aria-level={2} token="headline8" style={styles.title}>
              {title}
            </AppText>
          ) : null}
          <LinkList entries={entries} />
        </View>
      ))}
      <View style={styles.buttons}>
        <SecondaryButton
          size="mediumSmall"
          aria-label={texts.policiesAndTermsAccessibility}
          testID="settingPolicyCTA"
          onPress={SettingsRoutes.pushPoliciesAndTerms}
        >
          {texts.policiesAndTerms}
        </SecondaryButton>
        <SecondaryButton
          size="mediumSmall"
          aria-label={texts.signOutAccessibility}
          testID="settingsLogout"
          onPress={() => withLogOutNotice('exit', signOut)}
        >
          {texts.signOut}
        </SecondaryButton>
      </View>
      <AppVersionLabel version={appVersion} />
    </View>
  );
});

const styles = StyleSheet.create({
  greeting: { gap: 4, marginBottom: 12 },
  group: { marginBottom: 16 },
  title: { marginTop: 8, marginBottom: 4 },
  buttons: { gap: 14, marginTop: 12 },
});
