import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTrackedPage } from '@/analytics/useTrackedPage';
import { ConsentCheckRow } from '@/components/consent/ConsentCheckRow';
import { refuseDuringCardUpgrade } from '@/components/dialogs/refuseDuringCardUpgrade';
import { SheetWithNotice } from '@/components/dialogs/SheetWithNotice';
import { Form } from '@/components/fields/Form';
import { LocalStorageService } from '@/core/storage/LocalStorageService';
import { PrimaryButton, SecondaryButton, TertiaryButton } from '@/design-system/buttons/DesignButton';
import { DesignHtmlText } from '@/design-system/html/DesignHtmlText';
import { AppText } from '@/design-system/text/AppText';
import { colors } from '@/design-system/theme/colors';
import type { EecaController, PaperlessPromptResult } from '../controllers/EecaController';
import { paperlessPromptName, trackPaperlessPrompt } from '../controllers/trackPrompts';
import { paperlessPromptTexts as texts } from '../texts/paperlessTexts';
import { showEecaTerms } from './showEecaTerms';
import { showWithEeca } from './showWithEeca';

type Result = PaperlessPromptResult | 'readAgreement' | 'closed';

/**
 * Asks people to do without paper. Who has not accepted the agreement yet does so here, or reads it first, for which the
 * sheet goes.
 */
export const showPaperlessPrompt = (hasAcceptedEeca: boolean) =>
  showWithEeca<Result>('Paperless Secure Home Dialog', (eeca, onAnswer) => (
    <PaperlessPrompt eeca={eeca} hasAcceptedEeca={hasAcceptedEeca} onAnswer={onAnswer} />
  ));

interface PaperlessPromptProps {
  eeca: EecaController;
  hasAcceptedEeca: boolean;
  onAnswer(result: Result): void;
}

const PaperlessPrompt = observer(function PaperlessPrompt(props: PaperlessPromptProps) {
  const { eeca, hasAcceptedEeca, onAnswer } = props;
  const { form } = eeca;
  useTrackedPage(paperlessPromptName, { loggedIn: true });
  useEffect(() => trackPaperlessPrompt('Paperless Enrollment Started'), []);
  const answer = async (isWanted: boolean, trackedAs?: string) => {
    if (trackedAs) trackPaperlessPrompt(trackedAs);
    if (isWanted && refuseDuringCardUpgrade()) return onAnswer('closed');
    const result = await eeca.updatePaperlessFromPrompt(isWanted);
    if (result) onAnswer(result);
  };
  const email = () => {
    trackPaperlessPrompt('Paperless Prompt Email Terms Link');
    return eeca.email();
  };
  return (
    <SheetWithNotice
      type="wideSheet"
      notice={eeca.notice}
      onCloseNotice={eeca.closeNotice}
      onNoticeLink={eeca.email}
      title={texts.title}
      closeLabel={texts.close}
      onClose={() => answer(false)}
      buttons={
        <Form refusals={form.refusals}>
          {hasAcceptedEeca ? null : (
            <ConsentCheckRow
              testID="paperlessPromptAgreement"
              label={texts.consent}
              isChecked={form.values.isAgreed}
              errorText={form.errors.isAgreed}
              onChange={isAgreed => form.change({ isAgreed })}
              onLinkTap={() => onAnswer('readAgreement')}
            />
          )}
          <PrimaryButton
            aria-label={texts.enrollAccessibility}
            onPress={() => answer(true, 'Paperless Prompt Enroll Link')}
          >
            {texts.enroll}
          </PrimaryButton>
          <SecondaryButton
            testID="paperless_remind_me_later_key"
            aria-label={texts.declineAccessibility}
            onPress={() => answer(false, 'Paperless Prompt Remind Later Link')}
          >
            {texts.decline}
          </SecondaryButton>
          <TertiaryButton size="small" testID="paperlessEmailKey" aria-label={texts.emailAccessibility} onPress={email}>
            {texts.email}
          </TertiaryButton>
        </Form>
      }
    >
      <Reasons />
    </SheetWithNotice>
  );
});

const Reasons = observer(function Reasons() {
  const { enablePaperStatementFee } = LocalStorageService.readClientCapabilities();
  return (
    <View style={styles.content}>
      <AppText token="bodyText2">{texts.intro}</AppText>
      <View style={styles.box}>
        <AppText role="heading" token="subtitle2">
          {texts.whyTitle}
        </AppText>
        <AppText token="bodyText2">{texts.why}</AppText>
        {enablePaperStatementFee ? <AppText token="bodyText2">{texts.fee}</AppText> : null}
        <AppText role="heading" token="subtitle2">
          {texts.termsTitle}
        </AppText>
        <DesignHtmlText html={texts.terms} token="bodyText2" onLinkTap={() => showEecaTerms('email')} />
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  content: { gap: 16 },
  box: { gap: 10, padding: 16, borderWidth: 2, borderRadius: 10, borderColor: colors.trackGrey },
});
