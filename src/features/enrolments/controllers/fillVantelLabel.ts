import { fillAccountVantelType } from '@/content/accountVantelTexts';
import { AccountDetailsNotifier } from '@/core/account/AccountDetailsNotifier';
import { controllerOf } from '@/core/scopes/useController';

/** Names in a text the kind of payment protection that the signed-in account has or may have. */
export const fillVantelLabel = (text: string) =>
  fillAccountVantelType(text, controllerOf(AccountDetailsNotifier).accountVantelTypeLabel);
