import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { commonTexts } from '@/content/tables/commonTexts';
import { useController } from '@/core/scopes/useController';
import { ActionIconButton } from '@/design-system/buttons/ActionIconButton';
import { DesignHtmlText } from '@/design-system/html/DesignHtmlText';
import { ImageSourceView } from '@/design-system/pictures/ImageSourceView';
import { AppText } from '@/design-system/text/AppText';
import { WhiteCard } from '../frames/WhiteCard';
import { AlertBannerManager, canClose, type SecureAlert } from './AlertBannerManager';

/** What the bank has to tell before anything else on a page. */
export const AlertBanner = observer(function AlertBanner() {
  const banners = useController(AlertBannerManager);
  return (
    <View role="alert" style={styles.cards}>
      {banners.alerts.map((alert, index) => (
        <AlertCard key={`${alert.alertId} ${index}`} alert={alert} onClose={() => banners.removeAlert(alert)} />
      ))}
    </View>
  );
});

interface AlertCardProps {
  alert: SecureAlert;
  onClose(): void;
}

/** One of them, for a dialog that has something to say above itself. */
export const AlertCard = observer(function AlertCard({ alert, onClose }: AlertCardProps) {
  const { alertType, alertTitle, content, closeIconAccessibilityText } = alert;
  const isUrgent = alertType === 'immediateActionRequiredAlert' || alertType === 'importantAlert';
  return (
    <WhiteCard style={styles.card}>
      <ImageSourceView
        source={isUrgent ? commonTexts.alertsActionRequiredIcon : commonTexts.alertsGeneralIcon}
        style={styles.icon}
      />
      <View style={styles.words}>
        {alertTitle ? (
          <AppText role="heading" token="headline10" letterSpacing={0}>
            {alertTitle}
          </AppText>
        ) : null}
        {content ? <DesignHtmlText html={content} token="bodyText2" /> : null}
      </View>
      {canClose(alert) ? (
        <ActionIconButton
          icon="close"
          size={20}
          aria-label={closeIconAccessibilityText ?? commonTexts.customErrorDialogCloseCta}
          onPress={onClose}
        />
      ) : null}
    </WhiteCard>
  );
});

const styles = StyleSheet.create({
  cards: { gap: 10 },
  card: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    padding: 14,
  },
  icon: { width: 28, height: 28 },
  words: { flex: 1, gap: 2 },
});
