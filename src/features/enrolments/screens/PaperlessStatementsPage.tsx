import { observer } from 'mobx-react-lite';
import { useContext, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTrackedPage } from '@/analytics/useTrackedPage';
import { ConsentCheckRow } from '@/components/consent/ConsentCheckRow';
import { Form } from '@/components/fields/Form';
import { PageScrollContext } from '@/components/frames/PageScroll';
import { SettingsBackgroundPage } from '@/components/frames/SettingsBackgroundPage';
import { FetchedPart } from '@/components/loader/FetchedPart';
import { useFetched } from '@/components/loader/useFetched';
import { AccountSummaryCache } from '@/core/account/AccountSummaryCache';
import { SharedDataRepository } from '@/core/account/SharedDataRepository';
import { useController } from '@/core/scopes/useController';
import { LocalStorageService } from '@/core/storage/LocalStorageService';
import { insertZeroWidthSpaces } from '@/core/util/formatting/contacts';
import { PrimaryButton, TertiaryButton } from '@/design-system/buttons/DesignButton';
import { DesignHtmlText } from '@/design-system/html/DesignHtmlText';
import { AppText } from '@/design-system/text/AppText';
import { ProfileDataRow } from '@/features/profile/components/ProfileDataRow';
import { ProfileRoutes } from '@/navigation/destinations/ProfileRoutes';
import { router } from '@/navigation/Router';
import { showEecaTerms } from '../components/showEecaTerms';
import { isPaperless } from '../controllers/changePaperless';
import { PaperlessController } from '../controllers/PaperlessController';
import { notEnrolledTexts, enrolledTexts as texts } from '../texts/paperlessTexts';

/** Says how statements come, and lets people change that. */
export const PaperlessStatementsPage = observer(function PaperlessStatementsPage() {
  const [paperless] = useState(() => new PaperlessController());
  useTrackedPage('Paperless', { loggedIn: true });
  return (
    <SettingsBackgroundPage title={texts.title} testID="paperlessEnrollmentScreen" onBack={() => router.pop()}>
      <FetchedPart of={useController(AccountSummaryCache)}>
        {summary => (isPaperless(summary) ? <Enrolled paperless={paperless} /> : <NotEnrolled paperless={paperless} />)}
      </FetchedPart>
    </SettingsBackgroundPage>
  );
});

const Enrolled = observer(function Enrolled({ paperless }: { paperless: PaperlessController }) {
  const email = useFetched(useController(SharedDataRepository))?.email;
  const { enablePaperStatementFee } = LocalStorageService.readClientCapabilities();
  return (
    <View style={styles.content}>
      <Status>{texts.status}</Status>
      {email ? (
        <View>
          <AppText token="bodyText2">{texts.confirmation}</AppText>
          <ProfileDataRow
            label={notEnrolledTexts.email}
            aria-label={`${notEnrolledTexts.email} ${email}`}
            testID="paperlessUnEnrollmentEmailEdit"
            onPress={ProfileRoutes.pushEditEmail}
          >
            {insertZeroWidthSpaces(email)}
          </ProfileDataRow>
        </View>
      ) : null}
      <AppText token="bodyText2">{enablePaperStatementFee ? texts.feeInfo : texts.info}</AppText>
      <View style={styles.buttons}>
        <PrimaryButton
          testID="paperlessEnrollKeyForCallAction"
          aria-label={texts.unenrollAccessibility}
          onPress={paperless.unenroll}
        >
          {texts.unenroll}
        </PrimaryButton>
        <TertiaryButton onPress={() => showEecaTerms('email')}>{texts.terms}</TertiaryButton>
      </View>
    </View>
  );
});

const NotEnrolled = observer(function NotEnrolled({ paperless }: { paperless: PaperlessController }) {
  const { form, agree, enroll } = paperless;
  const { enablePaperStatementFee } = LocalStorageService.readClientCapabilities();
  return (
    <View style={styles.content}>
      <Status>{notEnrolledTexts.status}</Status>
      <DesignHtmlText
        html={notEnrolledTexts.details + (enablePaperStatementFee ? notEnrolledTexts.feeDetails : '')}
        token="bodyText1"
        hasMargins
      />
      <Form refusals={form.refusals}>
        <ConsentCheckRow
          testID="paperlessAgreement"
          label={notEnrolledTexts.consent}
          isChecked={form.values.isAgreed}
          errorText={form.errors.isAgreed}
          onChange={agree}
          onLinkTap={() => showEecaTerms('email')}
        />
      </Form>
      <View style={styles.buttons}>
        <PrimaryButton
          testID="paperlessEnrollKeyForCallAction"
          aria-label={notEnrolledTexts.enrollAccessibility}
          onPress={enroll}
        >
          {notEnrolledTexts.enroll}
        </PrimaryButton>
      </View>
    </View>
  );
});

const Status = observer(function Status({ children }: { children: string }) {
  const pageScroll = useContext(PageScrollContext);
  // A change has taken place far below.
  useEffect(() => pageScroll?.toTop(), [pageScroll]);
  return (
    <AppText role="status" token="headline9">
      {children}
    </AppText>
  );
});

const styles = StyleSheet.create({
  content: { gap: 20 },
  buttons: { alignItems: 'center', gap: 12, marginTop: 12 },
});
