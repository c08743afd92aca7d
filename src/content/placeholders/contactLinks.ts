import { insertZeroWidthSpaces } from '@/core/util/formatting/contacts';
import { escapeHtml } from '@/core/util/formatting/html';

// Links for HTML texts. The title is what a screen reader says.
const anchor = (title: string, href: string, label: string) =>
  `<a title="${escapeHtml(title)}" href="${escapeHtml(href)}">${escapeHtml(label)}</a>`;

export const telAnchor = (phone: string) => anchor(`Call ${phone}`, `tel:${phone}`, phone);

export const customerCareAnchor = (phone: string) => anchor('Call Customer Care', `tel:${phone}`, phone);

export const mailtoAnchor = (email: string) =>
  anchor(`send email to ${email}`, `mailto:${email}`, insertZeroWidthSpaces(email));
