import { observer } from 'mobx-react-lite';
import { Animated, ScrollView, StyleSheet, View } from 'react-native';
import { withLogOutNotice } from '@/components/dialogs/withLogOutNotice';
import type { ZoomOutMenuTransition } from '@/components/drawer/ZoomOutMenuTransition';
import { PageGround } from '@/components/frames/PageGround';
import { usePageSpace } from '@/components/frames/usePageSpace';
import { UnreadCountBadge } from '@/components/indicators/UnreadCountBadge';
import { AppVersionLabel } from '@/components/texts/AppVersionLabel';
import { fillText } from '@/content/placeholders/fillValues';
import { SharedDataRepository } from '@/core/account/SharedDataRepository';
import { useController } from '@/core/scopes/useController';
import { SecondaryButton } from '@/design-system/buttons/DesignButton';
import { DesignIcon } from '@/design-system/icons/DesignIcon';
import { screenSize } from '@/design-system/scaling/screenSize';
import { AppText } from '@/design-system/text/AppText';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { TapArea } from '@/design-system/touch/TapArea';
import { SettingsRoutes } from '@/navigation/destinations/SettingsRoutes';
import { signOut } from '@/navigation/signOut';
import { appVersion } from '@/platform/appVersion';
import { type SettingsMenuEntry, type SettingsMenuGroup, settingsMenu } from '../controllers/settingsMenu';
import { lastLoginText } from '../lastLoginText';
import { settingsMenuTexts as texts, unreadMessagesText } from '../settingsMenuTexts';

/** How far the menu is scrolled: it is drawn twice, and both must stand at the same place. */
class MenuPlace {
  static readonly lifetime = 'session';

  offset = 0;
}

/** What is behind "More". The page that was left for it peeks in at the left. */
export const SettingsMenu = observer(function SettingsMenu() {
  const place = useController(MenuPlace);
  return (
    <PageGround isDark>
      <ScrollView
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => {
          place.offset = nativeEvent.contentOffset.y;
        }}
      >
        <MenuContent />
      </ScrollView>
    </PageGround>
  );
});

/** The same as a picture, which makes room for a page and comes back after it. */
export const LeavingSettingsMenu = observer(function LeavingSettingsMenu(props: { transition: ZoomOutMenuTransition }) {
  const { opacity, translateY } = props.transition;
  const { offset } = useController(MenuPlace);
  return (
    <PageGround isDark>
      <Animated.View style={{ marginTop: -offset, opacity, transform: [{ translateY }] }}>
        <MenuContent />
      </Animated.View>
    </PageGround>
  );
});

const MenuContent = observer(function MenuContent() {
  const { top, side, bottom } = usePageSpace();
  const account = useController(SharedDataRepository).value;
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
      {settingsMenu().map(group => (
        <MenuGroup key={group.title ?? ''} group={group} />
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

const MenuGroup = observer(function MenuGroup({ group: { title, entries } }: { group: SettingsMenuGroup }) {
  return (
    <View style={styles.group}>
      {title ? (
        <AppText role="heading" aria-level={2} token="headline8" style={styles.title}>
          {title}
        </AppText>
      ) : null}
      <View role="list" aria-label={fillText(texts.listCount, { value: entries.length })}>
        {entries.map(entry => (
          <View key={entry.label} role="listitem">
            <MenuRow entry={entry} />
          </View>
        ))}
      </View>
    </View>
  );
});

const MenuRow = observer(function MenuRow({ entry }: { entry: SettingsMenuEntry }) {
  const { label, spokenLabel = label, testID, unreadCount = 0, open } = entry;
  const { accent } = useDesignTheme().colors;
  const unread = unreadCount > 0 ? fillText(unreadMessagesText.spoken, { count: unreadCount }) : '';
  return (
    <TapArea aria-label={`${spokenLabel} ${unread}`.trim()} testID={testID} style={styles.row} onPress={open}>
      <AppText token="subtitle3" style={styles.label}>
        {label}
      </AppText>
      {unread ? <UnreadCountBadge count={unreadCount} spokenTemplate={unreadMessagesText.spoken} /> : null}
      <DesignIcon icon="right" size={16} color={accent} />
    </TapArea>
  );
});

const styles = StyleSheet.create({
  greeting: { gap: 4, marginBottom: 12 },
  group: { marginBottom: 16 },
  title: { marginTop: 8, marginBottom: 4 },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 44, gap: 8 },
  label: { flex: 1 },
  buttons: { gap: 14, marginTop: 12 },
});
