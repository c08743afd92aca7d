import { Fetched } from '@/core/network/Fetched';
import { getCardControls } from '../data/cardControls';

/** The account's cards: home, lock page and settings all show these. */
export class CardLockController {
  static readonly lifetime = 'session';

  readonly cards = new Fetched(getCardControls);
}
