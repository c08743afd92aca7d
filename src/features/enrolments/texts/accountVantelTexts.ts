import { contentStore } from '@/content/contentStore';
import { byId } from '@/content/documents/fields';
import { TextItem } from '@/content/documents/PageContent';
import { telAnchor } from '@/content/placeholders/contactLinks';
import { fillText } from '@/content/placeholders/fillValues';
import hosts from '@/core/environment/hosts.json';
import type { AccountVantelType } from '@/core/models/ClientCapabilities';
import { nested, record } from '@/core/records/record';

const TypeContent = record('AccountVantelTypeContent', { texts: byId(TextItem, 'text') });

/** The texts of each kind of payment protection. */
const AccountVantelConfig = record('AccountVantelConfig', {
  hard: nested(TypeContent),
  soft: nested(TypeContent),
  pro: nested(TypeContent),
});

/** A text about the kind of payment protection that the account has. */
export function accountVantelTypeText(key: string, type: AccountVantelType): TextItem | undefined {
  const types = contentStore.document('accountVantelTypes')?.part('accountVantel', AccountVantelConfig);
  return type === 'none' ? undefined : types?.[type].texts.get(key);
}

export const accountVantelDescriptionHtml = (type: AccountVantelType): string =>
  accountVantelTypeText('account-vantel-desc', type)?.htmlText ?? fillAccountVantelType(description, 'Pro');

/** For those who are not signed in; it leaves the kind open. */
export const accountVantelPreloginDescription = (type: AccountVantelType): string =>
  accountVantelTypeText('account-vantel-desc-pre-login', type)?.htmlText ?? description;

export const accountVantelEnrollDescription = (type: AccountVantelType): string =>
  accountVantelTypeText('account-vantel-enroll-desc', type)?.plainText ??
  'Account Vantel or Account Vantel Pro can make payments on your account if you become involuntarily unemployed, hospitalized or disabled.';

/** Names the kind of payment protection in a text. Most kinds have no name, and leave no gap. */
export const fillAccountVantelType = (text: string, accountVantelType: string): string =>
  fillText(text, { accountVantelType })
    .replace(/ {2,}/g, ' ')
    .replace(/ (?=[.,’])/g, '')
    .trim();

const description = `<p>Account Vantel {{accountVantelType}} can make the eligible minimum payment due on your account for up to 12 months after one of these events:</p>
<ul>
<li>involuntary unemployment</li>
<li>hospitalization</li>
<li>disability</li>
<li>loss of life</li>
<li>unpaid family leave of absence</li>
</ul>
<p>The fee is 89¢ per $100 of your monthly statement balance. It is charged even if you pay your balance in full. There is no fee for a zero balance.</p>
<p>Unemployment, disability, hospitalization or retirement that exists when you enroll is not covered.</p>
<p>You can cancel at any time by calling ${telAnchor(hosts.phones.accountVantel)}. If you cancel within the first 30 days, you get a full refund.</p>
<p><strong>Please review the benefit details.</strong></p>`;
