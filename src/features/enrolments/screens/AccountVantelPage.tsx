import { observer } from 'mobx-react-lite';
import { useContext, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AdobeAnalyticsServices } from '@/analytics/AdobeAnalyticsServices';
import { useTrackedPage } from '@/analytics/useTrackedPage';
import { AlertBannerManager } from '@/components/alerts/AlertBannerManager';
import { ConsentCheckRow } from '@/components/consent/ConsentCheckRow';
import { showTermsSheet } from '@/components/consent/showTermsSheet';
import { TermsBox } from '@/components/consent/TermsBox';
import { Form } from '@/components/fields/Form';
import { PageScrollContext } from '@/components/frames/PageScroll';
import { SettingsBackgroundPage } from '@/components/frames/SettingsBackgroundPage';
import { FetchedPart } from '@/components/loader/FetchedPart';
import { ContentPlaceholders } from '@/content/placeholders/ContentPlaceholders';
import { fillText } from '@/content/placeholders/fillValues';
import { AccountDetailsNotifier } from '@/core/account/AccountDetailsNotifier';
import { SharedDataRepository } from '@/core/account/SharedDataRepository';
import { controllerOf, useController } from '@/core/scopes/useController';
import { PrimaryButton, SecondaryButton, TertiaryButton } from '@/design-system/buttons/DesignButton';
import { DesignHtmlText } from '@/design-system/html/DesignHtmlText';
import { AppText } from '@/design-system/text/AppText';
import { ProfileController } from '@/features/profile/controllers/ProfileController';
import { router } from '@/navigation/Router';
import { useOnShow } from '@/navigation/useOnShow';
import { AccountVantelController } from '../controllers/AccountVantelController';
import { emailAccountVantelTerms, emailAccountVantelTermsFromPage } from '../controllers/emailAccountVantelTerms';
import { fillVantelLabel } from '../controllers/fillVantelLabel';
import { accountVantelOfferTexts as offerTexts } from '../texts/accountVantelOfferTexts';
import { accountVantelEmailTexts, accountVantelPageTexts as texts } from '../texts/accountVantelPageTexts';
import { accountVantelDescriptionHtml } from '../texts/accountVantelTexts';

/** What payment protection is, and the way in or out. */
export const AccountVantelPage = observer(function AccountVantelPage() {
  const { profileInfo } = useController(ProfileController);
  const [vantel] = useState(() => new AccountVantelController());
  const { explainPending } = vantel;
  useTrackedPage('Account Vantel', { loggedIn: true });
  useOnShow(() => () => controllerOf(AlertBannerManager).removeAlertsOfPage('accountVantel'));
  useEffect(() => void explainPending(), [explainPending]);
  return (
    <SettingsBackgroundPage title={fillVantelLabel(texts.title)} onBack={() => router.pop()}>
      <FetchedPart of={useController(SharedDataRepository)}>
        {() =>
          // Nobody has to go on paying because the profile is missing, unless it is to tell what has become of a change.
          profileInfo.status === 'failed' && !profileInfo.isInDoubt ? (
            <Enrollment vantel={vantel} />
          ) : (
            <FetchedPart of={profileInfo}>{() => <Enrollment vantel={vantel} />}</FetchedPart>
          )
        }
      </FetchedPart>
    </SettingsBackgroundPage>
  );
});

/** Whether the account is protected, and the one change that follows from that. */
const Enrollment = observer(function Enrollment({ vantel }: { vantel: AccountVantelController }) {
  const { accountVantelType } = useController(AccountDetailsNotifier);
  const { form, isEnrolled, change } = vantel;
  const pageScroll = useContext(PageScrollContext);
  // What a change has changed stands at the top, far above its button.
  useEffect(() => pageScroll?.toTop(), [pageScroll, isEnrolled]);
  const statusValue = isEnrolled ? texts.enrolled : texts.notEnrolled;
  return (
    <Form refusals={form.refusals}>
      <View style={styles.part}>
        <AppText role="status" token="headline9">
          {fillText(texts.status, { statusValue })}
        </AppText>
        <DesignHtmlText
          html={ContentPlaceholders.fill(accountVantelDescriptionHtml(accountVantelType))}
          token="bodyText1"
          hasMargins
        />
        {isEnrolled ? (
          <TertiaryButton
            testID="accountVantelTermsLink"
            aria-label={texts.termsAccessibility}
            onPress={() => showTerms(vantel)}
          >
            {fillVantelLabel(texts.terms)}
          </TertiaryButton>
        ) : (
          <Agreement vantel={vantel} />
        )}
        <PrimaryButton testID="accountVantelEnrollUnEnrollButton" onPress={change}>
          {fillVantelLabel(isEnrolled ? texts.unenroll : offerTexts.enroll)}
        </PrimaryButton>
        {isEnrolled ? null : (
          <SecondaryButton
            testID="customBottomSheetDialogSecondaryButtonKey"
            aria-label={offerTexts.notNowAccessibility}
            onPress={() => {
              track('Account Vantel Enrollment Not Now');
              router.pop();
            }}
          >
            {offerTexts.notNow}
          </SecondaryButton>
        )}
      </View>
    </Form>
  );
});

const Agreement = observer(function Agreement({ vantel }: { vantel: AccountVantelController }) {
  const { form, agreementHtml, print } = vantel;
  return (
    <View>
      <TermsBox
        testID="accountVantelAgreementText"
        html={agreementHtml}
        onEmail={emailAccountVantelTermsFromPage}
        onPrint={print}
      />
      <ConsentCheckRow
        testID="accountVantelCheckBox"
        label={ContentPlaceholders.fill(fillVantelLabel(texts.consent))}
        isChecked={form.values.isAgreed}
        errorText={form.errors.isAgreed}
        onChange={isAgreed => form.change({ isAgreed })}
      />
    </View>
  );
});

function showTerms({ agreementHtml, print }: AccountVantelController) {
  track('Account Vantel Unenroll View Terms');
  const title = accountVantelEmailTexts.agreementTitle;
  return showTermsSheet({
    title,
    closeLabel: offerTexts.close,
    // It begins with its title, too.
    html: agreementHtml.replace(`<p><b>${title}</b></p>`, ''),
    name: 'Account Vantel Terms and Conditions',
    email: emailAccountVantelTerms,
    print,
  });
}

const track = (action: string) => AdobeAnalyticsServices.adobeTrackAction('Account Vantel', action, { loggedIn: true });

const styles = StyleSheet.create({ part: { gap: 16 } });
