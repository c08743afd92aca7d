import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { AdobeAnalyticsServices } from '@/analytics/AdobeAnalyticsServices';
import { insertZeroWidthSpaces } from '@/core/util/formatting/contacts';
import { PrimaryButton } from '@/design-system/buttons/DesignButton';
import { InlineLinkWithIcon } from '@/design-system/buttons/InlineLinkWithIcon';
import { ImageSourceView } from '@/design-system/pictures/ImageSourceView';
import { AppText } from '@/design-system/text/AppText';
import { ProfileRoutes } from '@/navigation/destinations/ProfileRoutes';
import { alertObstacle, alertPhone, openEmailConfirmation } from '../controllers/alertContacts';
import { alertContactTexts as texts } from '../texts/cardAlertTexts';

/** Where alerts go, and whether the bank knows that this is right. */
export const AlertContactsSection = observer(function AlertContactsSection({ email }: { email: string }) {
  return (
    <View style={styles.section}>
      <AppText role="heading" aria-level={2} token="headline9">
        {texts.heading}
      </AppText>
      <ContactRow
        label={texts.email}
        value={insertZeroWidthSpaces(maskAlertEmail(email.toLowerCase()))}
        edit={texts.editEmail}
        spokenEdit={texts.editEmailAccessibility}
        testID="cardAlertsEditEmailButton"
        onEdit={() => ProfileRoutes.pushEditEmail({ fromCardAlerts: true })}
      />
      {alertObstacle('email') ? (
        <AlertContactNotConfirmedRow
          spokenConfirm={texts.spokenConfirmEmail}
          onConfirm={() => {
            trackConfirmation('Email');
            void openEmailConfirmation();
          }}
        />
      ) : null}
      <ContactRow
        label={texts.phone}
        value={alertPhone() || texts.noPhone}
        edit={texts.editPhone}
        spokenEdit={texts.editPhoneAccessibility}
        testID="cardAlertsEditPhoneButton"
        onEdit={() => ProfileRoutes.pushEditPhoneNumber({ fromCardAlerts: true })}
      />
      {alertObstacle('text') === 'phoneConfirmation' ? (
        <AlertContactNotConfirmedRow
          spokenConfirm={texts.spokenConfirmPhone}
          onConfirm={() => {
            trackConfirmation('Phone');
            void ProfileRoutes.pushEditPhoneConfirmation();
          }}
        />
      ) : null}
    </View>
  );
});

/** "j••e@mail.example", however long the name is. */
const maskAlertEmail = (email: string) => email.replace(/^(.).*(.@)/, '$1••$2');

const trackConfirmation = (contact: 'Email' | 'Phone') =>
  AdobeAnalyticsServices.adobeTrackAction('Manage Alerts', `Card Alerts Page Confirm ${contact} CTA`, {
    loggedIn: true,
  });

interface ContactRowProps {
  label: string;
  value: string;
  edit: string;
  spokenEdit: string;
  testID: string;
  onEdit(): void;
}

const ContactRow = observer(function ContactRow(props: ContactRowProps) {
  const { label, value, edit, spokenEdit, testID, onEdit } = props;
  return (
    <View style={styles.row}>
      <View style={styles.words}>
        <AppText token="bodyText2">{label}</AppText>
        <AppText token="headline10">{value}</AppText>
      </View>
      <InlineLinkWithIcon aria-label={spokenEdit} testID={testID} onPress={onEdit}>
        {edit}
      </InlineLinkWithIcon>
    </View>
  );
});

const AlertContactNotConfirmedRow = observer(function AlertContactNotConfirmedRow(props: {
  spokenConfirm: string;
  onConfirm(): void;
}) {
  return (
    <View style={styles.row}>
      <ImageSourceView source={texts.notConfirmedIcon} style={styles.icon} />
      <AppText token="bodyText2" style={styles.words}>
        {texts.notConfirmed}
      </AppText>
      <PrimaryButton
        size="small"
        testID="cardAlertsNotConfirmedKey"
        aria-label={props.spokenConfirm}
        onPress={props.onConfirm}
      >
        {texts.confirm}
      </PrimaryButton>
    </View>
  );
});

const styles = StyleSheet.create({
  section: { gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 44 },
  words: { flex: 1, gap: 2 },
  icon: { width: 28, height: 28 },
});
