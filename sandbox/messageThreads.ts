import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { drawPdf, text } from './drawPdf';
import { easternDay, easternTime } from './easternDay';

/** What a cardholder and the bank have written to each other about one matter. */
export interface MessageThread {
  id: string;
  subject: string;
  /** The newest first. */
  messages: Message[];
}

export interface Message {
  /** Longer than JavaScript's numbers are exact: it travels as a number, and stays a text here. */
  id: string;
  isOwn: boolean;
  isRead: boolean;
  /** New York's time, although it ends like one in UTC. */
  at: string;
  /** HTML */
  content: string;
  attachments: StoredFile[];
  embeddedDocument?: { documentId: string; displayText: string };
}

export interface StoredFile {
  id: string;
  fileName: string;
  type: string;
  bytes: Uint8Array<ArrayBuffer>;
}

/** The one that waits for jane_roe. */
const unreadMessageId = '9007199254741000001';

let lastId = 9_007_199_254_742_000_000n;
export const nextId = () => `${(lastId += 1n)}`;

export const storedFile = (fileName: string, type: string, bytes: Uint8Array<ArrayBuffer>): StoredFile => ({
  id: nextId(),
  fileName,
  type,
  bytes,
});

/** What each cardholder finds at first. Who is not here has no messages. */
export function threadsOf(userName: string): MessageThread[] {
  if (userName === 'jane_roe') return [refund(), newCard(), agreement()];
  if (userName === 'ana_diaz') return [latePayment(), lostCard()];
  return [];
}

const thread = (subject: string, ...messages: Message[]): MessageThread => ({ id: `T-${nextId()}`, subject, messages });

const fromBank = (at: string, content: string, others: Partial<Message> = {}): Message => ({
  id: nextId(),
  isOwn: false,
  isRead: true,
  at,
  content,
  attachments: [],
  ...others,
});

const fromCardholder = (at: string, content: string) => fromBank(at, content, { isOwn: true });

function refund() {
  const morning = `${easternDay(0)}T08:05:00Z`;
  const letter = [
    text(72, 100, 'Your refund', { size: 30, isBold: true }),
    text(72, 150, 'Harbor Home: $100.18', { size: 18 }),
  ];
  const rules = [
    text(72, 100, 'How refunds work', { size: 30, isBold: true }),
    text(72, 150, 'A refund lowers your balance. Your minimum payment is still due.', { size: 14 }),
  ];
  return thread(
    'Transaction refunds',
    fromBank(
      // Nothing has been written after now.
      morning < easternTime() ? morning : easternTime(),
      '<p>Hello Jane,</p><p>Harbor Home has sent us your refund of <b>$100.18</b>. You’ll find it on your next statement. The details and your receipt are below.</p><p>Kind regards<br>Maria, Customer Care</p>',
      {
        id: unreadMessageId,
        isRead: false,
        attachments: [
          storedFile('refund.pdf', 'application/pdf', drawPdf([letter, rules])),
          storedFile('receipt.PNG', 'image/png', new Uint8Array(readFileSync(join(__dirname, 'content/receipt.png')))),
        ],
      },
    ),
    fromCardholder(`${easternDay(-2)}T19:42:00Z`, 'I have returned a lamp and a cushion. When do I get my money back?'),
  );
}

const newCard = () =>
  thread(
    'Request new or additional cards',
    fromCardholder(`${easternDay(-1)}T17:30:00Z`, 'Can my daughter have a card, too?'),
  );

const agreement = () =>
  thread(
    'Account responsibility',
    fromBank(
      `${easternDay(-40)}T11:20:00Z`,
      '<p>Here is the agreement you asked for. Call us at <a href="tel:1-800-555-5555">1-800-555-5555</a> with any questions, or see the <a href="/FAQs.html">answers to what people ask most</a>.</p>',
      { embeddedDocument: { documentId: 'agreement-4821', displayText: 'View your agreement' } },
    ),
  );

const latePayment = () =>
  thread(
    'Late fees or finance charges',
    fromBank(
      `${easternDay(-1)}T09:00:00Z`,
      '<p>Hello Ana,</p><p>Your payment is past due. Please <a href="/PaymentAmountOptions.html">make a payment</a> today to keep your account in good standing.</p><p>Kind regards<br>Maria, Customer Care</p>',
      { isRead: false },
    ),
  );

const lostCard = () =>
  thread(
    'Lost or stolen cards',
    fromBank(
      `${easternDay(-49)}T10:15:00Z`,
      '<p>We have canceled the card ending in 3055. Your new one ends in 3090.</p>',
    ),
    fromCardholder(`${easternDay(-50)}T20:40:00Z`, 'I have lost my card ending in 3055. Can I get another one?'),
  );
