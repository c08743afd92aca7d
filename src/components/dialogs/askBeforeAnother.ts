import { cta, pageTexts, text } from '@/content/pageTexts';
import { fillText } from '@/content/placeholders/fillValues';
import type { Fetched } from '@/core/network/Fetched';
import type { OnceOnly } from '@/core/network/UnclearChanges';
import { showAlertCard } from './showAlertCard';

const texts = pageTexts('commonDialogsAndErrors', {
  title: text('unclear-change-title', 'You may have sent this already'),
  message: text(
    'unclear-change-message',
    'We got no clear answer to your earlier {{change}}. Please check whether the bank has it. If you go on, it may get two.',
  ),
  wait: cta('unclear-change-wait-cta', 'Wait'),
  goOn: cta('unclear-change-go-on-cta', 'Send another'),
});

const names: Record<OnceOnly, string> = {
  payment: 'payment',
  redemption: 'redemption',
  transfer: 'balance transfer',
  moreCredit: 'request for more credit',
  newCard: 'order for a card',
  newBuyer: 'request for an authorized buyer',
};

/**
 * True when one more may be sent. After an unclear one the cardholder decides, each time until they send another; call it
 * before the loader. `shown` is where `outcomeOf` looks for it.
 */
export async function askBeforeAnother(kind: OnceOnly, { unclear }: Fetched<unknown>): Promise<boolean> {
  if (!unclear.isUnsettled(kind)) return true;
  const choice = await showAlertCard<boolean>({
    type: 'bottomSheet',
    title: texts.title,
    message: fillText(texts.message, { change: names[kind] }),
    buttons: [
      { answer: false, label: texts.wait },
      { answer: true, label: texts.goOn, look: 'secondary' },
    ],
    closeAnswer: false,
  });
  if (choice) unclear.settle(kind);
  return choice === true;
}
