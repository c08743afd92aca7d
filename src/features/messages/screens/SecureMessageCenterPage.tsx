import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTrackedPage } from '@/analytics/useTrackedPage';
import { AlertBannerManager } from '@/components/alerts/AlertBannerManager';
import { BackIconButton } from '@/components/frames/HeaderRow';
import { SettingsGround } from '@/components/frames/SettingsBackgroundPage';
import { settingsSides, usePageSpace } from '@/components/frames/usePageSpace';
import { LongFetchedList } from '@/components/loader/FetchedList';
import { Refresh } from '@/components/refresh/Refresh';
import { fillText } from '@/content/placeholders/fillValues';
import { controllerOf, useController } from '@/core/scopes/useController';
import { LocalStorageService } from '@/core/storage/LocalStorageService';
import { PrimaryButton } from '@/design-system/buttons/DesignButton';
import { AppText } from '@/design-system/text/AppText';
import { SecureMessageRoutes } from '@/navigation/destinations/SecureMessageRoutes';
import { router } from '@/navigation/Router';
import { useOnShow } from '@/navigation/useOnShow';
import { MessageListHeader } from '../components/MessageListHeader';
import { MessageRow } from '../components/MessageRow';
import { SecureMessageCenterController } from '../controllers/SecureMessageCenterController';
import { type SecureMessage, SecureMessages } from '../data/secureMessages';
import { composeTexts } from '../texts/composeTexts';
import { messageCenterTexts as texts } from '../texts/messageCenterTexts';

/** All that the cardholder and the bank have written to each other. */
export const SecureMessageCenterPage = observer(function SecureMessageCenterPage() {
  const [center] = useState(() => new SecureMessageCenterController());
  const messages = useController(SecureMessages);
  const { gap } = usePageSpace();
  const { left, right } = settingsSides();
  const { secMsgPurgeDurationDays } = LocalStorageService.readClientCapabilities();
  useTrackedPage('Secure Message Center', { loggedIn: true });
  useOnShow(() => {
    const { removeAlertsOfPage } = controllerOf(AlertBannerManager);
    void center.load();
    return () => removeAlertsOfPage('secureMessageCenterLandingPage');
  });
  return (
    <SettingsGround>
      <LongFetchedList
        of={messages}
        emptyText={messages.isInDoubt ? composeTexts.outcomeUnknown : texts.noMessages}
        renderItem={({ item }) => <ListedMessage message={item} center={center} />}
        refreshControl={<Refresh onRefresh={center.refresh} />}
        contentContainerStyle={{ paddingLeft: left, paddingRight: right }}
        ListHeaderComponent={
          <View style={{ gap, paddingBottom: 12 }}>
            <BackIconButton onPress={() => router.pop()} />
            <View style={styles.title}>
              <AppText role="heading" token="headline6">
                {texts.title}
              </AppText>
              <AppText token="bodyText1">{texts.description}</AppText>
            </View>
            <PrimaryButton testID="newMessageCTAKey" onPress={SecureMessageRoutes.goToNewSecureMessage}>
              {texts.newMessage}
            </PrimaryButton>
            <MessageListHeader center={center} />
          </View>
        }
        ListFooterComponent={
          <AppText token="bodyText2" style={styles.purgeNote}>
            {fillText(texts.purgeNote, { purgeDays: secMsgPurgeDurationDays })}
          </AppText>
        }
      />
    </SettingsGround>
  );
});

interface ListedMessageProps {
  message: SecureMessage;
  center: SecureMessageCenterController;
}

const ListedMessage = observer(function ListedMessage({ message, center }: ListedMessageProps) {
  const { isSelecting, isSelected, toggle } = center;
  return (
    <View style={styles.row}>
      <MessageRow
        message={message}
        isSelected={isSelecting ? isSelected(message) : undefined}
        onPress={() => (isSelecting ? toggle(message) : open(message))}
      />
    </View>
  );
});

const open = ({ threadId, messageIds }: SecureMessage) =>
  threadId && SecureMessageRoutes.goToSecureMessageDetail({ messageIds, threadId });

const styles = StyleSheet.create({
  title: { gap: 8 },
  row: { paddingBottom: 10 },
  purgeNote: { textAlign: 'center', paddingTop: 14 },
});
