import { AccountDetailsNotifier } from '@/core/account/AccountDetailsNotifier';
import { controllerOf } from '@/core/scopes/useController';
import { fillAccountVantelType } from '../texts/accountVantelTexts';

/** Names in a text the kind of payment protection that the signed-in account has or may have. */
export const fillVantelLabel = (text: string) =>
  fillAccountVantelType(text, controllerOf(AccountDetailsNotifier).accountVantelTypeLabel);
