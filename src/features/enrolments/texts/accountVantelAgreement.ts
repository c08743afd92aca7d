import { electronicCommunicationsAgreement } from '@/content/legal/documents/electronicCommunicationsAgreement';
import { ContentPlaceholders } from '@/content/placeholders/ContentPlaceholders';
import type { AccountVantelType } from '@/core/models/ClientCapabilities';
import { accountVantelTypeText } from './accountVantelTexts';

/** What people agree to with their payment protection. It is long: import this file only where it is shown. */
export const accountVantelAgreementHtml = (type: AccountVantelType): string =>
  ContentPlaceholders.fill(
    accountVantelTypeText('account-vantel-accessibility-agreement-text', type)?.htmlText ??
      electronicCommunicationsAgreement,
  );
