import { type AlertCard, CommonAlertCard } from './CommonAlertCard';
import { type DialogOptions, showDialog } from './showDialog';

/** Tells or asks something in a dialog or sheet; the promise has the answer of the tapped button or close icon. */
export const showAlertCard = <Answer,>(card: AlertCard<Answer>, options?: DialogOptions<Answer>) =>
  showDialog<Answer>(answer => <CommonAlertCard card={card} onAnswer={value => answer(value as Answer)} />, {
    backAnswer: card.closeAnswer,
    ...options,
  });
