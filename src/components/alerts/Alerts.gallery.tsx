import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useController } from '@/core/scopes/useController';
import { SecondaryButton } from '@/design-system/buttons/DesignButton';
import { Example, GalleryPart } from '@/design-system/gallery/GalleryPart';
import { AlertBanner } from './AlertBanner';
import { AlertBannerManager, type AlertType } from './AlertBannerManager';

const examples: Partial<Record<AlertType, [title: string, content: string]>> = {
  infoAlert: ['Your address is saved', 'We’ll send your letters there from now on.'],
  importantAlert: ['Your address was not saved', 'Please <a href="/EditYourProfile.html">try again</a>.'],
  immediateActionRequiredAlert: ['Your payment is past due', '<a href="/PaymentInfo.html">Make a payment</a> today.'],
  balanceTransferEligible: ['You have an offer', '<a href="/balance-transfer-offer.html">Look at it</a>'],
};

export default observer(function AlertsGallery() {
  const banners = useController(AlertBannerManager);
  return (
    <GalleryPart title="Alerts">
      <Example name="AlertBanner">
        <View style={styles.fullWidth}>
          <AlertBanner />
        </View>
      </Example>
      {(Object.keys(examples) as AlertType[]).map(alertType => {
        const [alertTitle, content] = examples[alertType] ?? [];
        const add = () => banners.addAlert({ alertId: alertType, alertType, alertTitle, content });
        return (
          <SecondaryButton key={alertType} size="mediumSmall" onPress={add}>
            {alertType}
          </SecondaryButton>
        );
      })}
    </GalleryPart>
  );
});

const styles = StyleSheet.create({ fullWidth: { alignSelf: 'stretch', marginHorizontal: -20 } });
