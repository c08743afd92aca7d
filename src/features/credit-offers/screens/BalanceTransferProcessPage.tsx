/*
 * Takes one balance transfer from entry through review to confirmation on a single page. A
 * NewBalanceTransfer built from the offer in the route's arguments holds the current step and the
 * reviewed figures, and those two decide which step component shows. The page has no forward
 * control of its own: the enter and review steps receive the shared object to act on.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { useTrackedPage } from '@/analytics/useTrackedPage';
import { SettingsBackgroundPage } from '@/components/frames/SettingsBackgroundPage';
import type { BalanceTransferProcessArgs } from '@/navigation/destinations/BalanceTransferRoutes';
import type { PageProps } from '@/navigation/Route';
import { router } from '@/navigation/Router';
import { useSystemBack } from '@/navigation/useSystemBack';
import { BalanceTransferEnterInfoStep } from '../components/BalanceTransferEnterInfoStep';
import { BalanceTransferHeader } from '../components/BalanceTransferHeader';
import { BalanceTransferReviewStep } from '../components/BalanceTransferReviewStep';
import { BalanceTransferStepIndicator } from '../components/BalanceTransferStepIndicator';
import { BalanceTransferSubmittedStep } from '../components/BalanceTransferSubmittedStep';
import { NewBalanceTransfer } from '../controllers/NewBalanceTransfer';
import { balanceTransferTexts as texts } from '../texts/balanceTransferTexts';

/** The three steps of a transfer. */
export const BalanceTransferProcessPage = observer(function BalanceTransferProcessPage(
  props: PageProps<BalanceTransferProcessArgs>,
) {
  // The initializer function runs on the first render only, so entered data survives re-renders; a
  // later change of `props.extra.offer` would not reach this object.
  const [transfer] = useState(() => new NewBalanceTransfer(props.extra.offer));
  const { step, reviewed, offer } = transfer;
  // From 'review', going back returns to the form; from 'enter' or 'submitted' it pops the page.
  // `edit` is handed over as a bare function, so it has to work without a receiver.
  const back = step === 'review' ? transfer.edit : leave;
  useTrackedPage('Balance Transfer Start', { loggedIn: true });
  useSystemBack(back);
  return (
    <SettingsBackgroundPage title={texts.title} onBack={back}>
      <BalanceTransferHeader />
      <BalanceTransferStepIndicator step={step} />
      {step === 'enter' || !reviewed ? <BalanceTransferEnterInfoStep transfer={transfer} /> : null}
      {step === 'review' && reviewed ? <BalanceTransferReviewStep transfer={transfer} reviewed={reviewed} /> : null}
      {step === 'submitted' && reviewed ? <BalanceTransferSubmittedStep offer={offer} reviewed={reviewed} /> : null}
    </SettingsBackgroundPage>
  );
});

const leave = () => router.pop();
