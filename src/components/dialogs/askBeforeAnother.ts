import { cta, pageTexts, text } from '@/content/pageTexts';
import { fillText } from '@/content/placeholders/fillValues';
import type { Fetched, OnceOnly } from '@/core/network/Fetched';
import { showAlertCard } from './showAlertCard';

const texts = pageTexts('commonDialogsAndErrors', {
  title: text('unclear-change-title', 'You may have sent this already'),
  message: text(
    'unclear-change-message',
    'We don’t know yet whether the bank has your earlier {{change}}. If you go on, it may get two.',
  ),
  found: text(
    'unclear-change-found-message',
    'The bank has your earlier {{change}} by now. If you go on, it gets another one.',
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
 * True when one more may be sent. While nobody knows what has become of an earlier one, or has said that it did arrive,
 * the cardholder decides; call it before the loader. `shown` is where `outcomeOf` looks for it.
 */
export async function askBeforeAnother(kind: OnceOnly, shown: Fetched<unknown>): Promise<boolean> {
  const isUnclear = shown.isInDoubtAbout(kind);
  const isFound = shown.tellFoundLate(kind);
  if (!isUnclear && !isFound) return true;
  const choice = await showAlertCard<boolean>({
    type: 'bottomSheet',
    title: texts.title,
    message: fillText(isUnclear ? texts.message : texts.found, { change: names[kind] }),
    buttons: [
      { answer: false, label: texts.wait },
      { answer: true, label: texts.goOn, look: 'secondary' },
    ],
    closeAnswer: false,
    closesOutside: true,
  });
  return choice === true;
}
