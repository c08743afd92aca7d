import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { ConsentCheckRow } from '@/components/consent/ConsentCheckRow';
import { TermsBox } from '@/components/consent/TermsBox';
import { BaseDialog } from '@/components/dialogs/BaseDialog';
import { showDialog } from '@/components/dialogs/showDialog';
import { Form } from '@/components/fields/Form';
import { ContentPlaceholders } from '@/content/placeholders/ContentPlaceholders';
import { PrimaryButton, SecondaryButton } from '@/design-system/buttons/DesignButton';
import { DesignHtmlText } from '@/design-system/html/DesignHtmlText';
import type { PreloginEnrollment } from '../controllers/PreloginEnrollment';
import { preloginTermsTexts, accountVantelOfferTexts as texts } from '../texts/accountVantelOfferTexts';
import { accountVantelPreloginDescription, fillAccountVantelType } from '../texts/accountVantelTexts';

/** Lets people read what payment protection is and enroll; true when they have. It stays until the bank has said yes. */
export const showPreloginTerms = (enrollment: PreloginEnrollment) =>
  showDialog<boolean>(answer => <AccountVantelTermsSheet enrollment={enrollment} onAnswer={answer} />, {
    name: 'Account Vantel Terms and Conditions',
    backAnswer: false,
  });

interface AccountVantelTermsSheetProps {
  enrollment: PreloginEnrollment;
  onAnswer(isEnrolled: boolean): void;
}

const AccountVantelTermsSheet = observer(function AccountVantelTermsSheet(props: AccountVantelTermsSheetProps) {
  const { enrollment, onAnswer } = props;
  const { form, type, label, agreementHtml, print } = enrollment;
  const enroll = async () => {
    if (await enrollment.enroll()) onAnswer(true);
  };
  const fill = (html: string) => ContentPlaceholders.fill(fillAccountVantelType(html, label));
  return (
    <Form refusals={form.refusals}>
      <BaseDialog
        type="wideSheet"
        title={fillAccountVantelType(preloginTermsTexts.title, label)}
        closeLabel={texts.close}
        closeTestID="accountVantelCloseButton"
        onClose={() => onAnswer(false)}
        buttons={
          <>
            <PrimaryButton testID="accountVantelEnrollButton" onPress={enroll}>
              {fillAccountVantelType(texts.enroll, label)}
            </PrimaryButton>
            <SecondaryButton
              testID="accountVantelNotNowButton"
              aria-label={texts.notNowAccessibility}
              onPress={() => onAnswer(false)}
            >
              {texts.notNow}
            </SecondaryButton>
          </>
        }
      >
        <View style={styles.content}>
          <DesignHtmlText html={fill(accountVantelPreloginDescription(type))} token="bodyText1" hasMargins />
          <TermsBox testID="accountVantelEECATerms" html={agreementHtml} onPrint={print} />
          <ConsentCheckRow
            testID="accountVantelCheckBox"
            label={fill(preloginTermsTexts.consent)}
            isChecked={form.values.isAgreed}
            errorText={form.errors.isAgreed}
            onChange={isAgreed => form.change({ isAgreed })}
          />
        </View>
      </BaseDialog>
    </Form>
  );
});

const styles = StyleSheet.create({ content: { gap: 14 } });
