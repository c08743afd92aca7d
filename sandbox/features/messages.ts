import type { Context } from 'hono';
import type { Cardholder } from '../cardholders';
import { drawPdf, text } from '../drawPdf';
import { easternTime } from '../easternDay';
import { type Message, type MessageThread, nextId, type StoredFile, storedFile, threadsOf } from '../messageThreads';
import { bodyOf, refuse, type SandboxCopy } from '../SandboxCopy';

interface Mailbox {
  threads: MessageThread[];
  /** What was sent for messages that may still come. */
  uploads: StoredFile[];
}

const path = '/smc';

/** What cardholders and the bank write to each other, with the files that come along. */
export function addMessages(bank: SandboxCopy) {
  const mailboxes = new WeakMap<Cardholder, Mailbox>();
  const withMailbox =
    (answer: (c: Context, mailbox: Mailbox) => Response | Promise<Response>) =>
    (c: Context, cardholder: Cardholder) => {
      const mailbox = mailboxes.get(cardholder) ?? { threads: threadsOf(cardholder.userName), uploads: [] };
      mailboxes.set(cardholder, mailbox);
      return answer(c, mailbox);
    };

  bank.api.get(
    '/ui-badge/shared-data',
    withMailbox((c, { threads }) =>
      c.json({
        availableCertificateCount: 0,
        newOfferCount: 0,
        unreadMessageCount: threads.filter(({ messages }) => messages.some(({ isRead }) => !isRead)).length,
      }),
    ),
  );
  bank.api.get(
    `${path}/messages`,
    withMailbox((c, { threads }) => {
      const ids = c.req.query('ids');
      return ids === undefined ? jsonWithLongNumbers(listOf(threads)) : openMessages(c, threads, ids.split(','));
    }),
  );
  bank.api.post(`${path}/messages`, withMailbox(takeMessage));
  bank.api.put(`${path}/messages`, withMailbox(takeReply));
  bank.api.delete(`${path}/messages`, withMailbox(deleteMessages));

  bank.api.post(
    `${path}/attachments/scan`,
    withMailbox(async (c, { uploads }) => {
      const form = (await c.req.formData()) as unknown as Iterable<[string, File]>;
      const files = await Promise.all(
        Array.from(form, async ([, file]) =>
          storedFile(file.name, file.type, new Uint8Array(await file.arrayBuffer())),
        ),
      );
      const size = files.reduce((sum, { bytes }) => sum + bytes.length, 0);
      if (files.length === 0 || size >= 5 * 1024 * 1024) return refuse(c, 400, `${files.length} files, ${size} bytes`);
      uploads.push(...files);
      return c.json({ message: 'Files uploaded', files: files.map(uploadRecord) });
    }),
  );
  bank.api.get(
    `${path}/attachments/:id`,
    withMailbox((c, { threads }) => {
      const all = threads.flatMap(({ messages }) => messages).flatMap(({ attachments }) => attachments);
      const file = all.find(({ id }) => id === c.req.param('id'));
      if (!file) return refuse(c, 400, `There is no attachment ${c.req.param('id')}`);
      return c.body(file.bytes, 200, { 'content-type': file.type });
    }),
  );
  bank.api.get(
    `${path}/download-document`,
    withMailbox((c, { threads }) => {
      const documents = threads.flatMap(({ messages }) => messages).map(({ embeddedDocument }) => embeddedDocument);
      const id = c.req.query('documentId');
      if (!documents.some(document => document?.documentId === id)) return refuse(c, 400, `There is no document ${id}`);
      const pdf = drawPdf([
        [
          text(72, 100, 'Cardholder agreement', { size: 30, isBold: true }),
          text(72, 150, 'You pay at least the minimum payment by its due date each month.', { size: 14 }),
          text(72, 175, 'You also pay for what your authorized buyers buy.', { size: 14 }),
        ],
      ]);
      const binData = Buffer.from(pdf).toString('base64');
      return c.json([{ contentType: 'application/pdf', binLength: `${pdf.length}`, binData }]);
    }),
  );
}

/** Each thread is in the list with its newest message. */
const listOf = (threads: MessageThread[]) => ({
  messages: threads.map(thread => ({
    ...headerOf(thread, thread.messages[0]),
    read: thread.messages.every(({ isRead }) => isRead),
  })),
  messageThreads: threads.map(({ id, messages }) => ({
    threadId: id,
    messageIds: messages.map(message => message.id),
  })),
});

const headerOf = ({ id, subject }: MessageThread, { at, isOwn, attachments }: Message) => ({
  createTimeStamp: at,
  from: isOwn ? 'You' : 'Customer Care',
  to: isOwn ? 'Customer Care' : 'You',
  hasAttachments: attachments.length > 0,
  threadId: id,
  subject,
});

/** Whoever opens messages has read them. */
function openMessages(c: Context, threads: MessageThread[], ids: string[]) {
  const found = threads.flatMap(thread =>
    thread.messages.filter(({ id }) => ids.includes(id)).map(message => ({ thread, message })),
  );
  if (found.length !== ids.length) return refuse(c, 400, `Not all of these messages are there: ${ids}`);
  for (const { message } of found) message.isRead = true;
  return jsonWithLongNumbers({
    messages: found.map(({ thread, message }) => ({
      messageHeader: { ...headerOf(thread, message), messageId: message.id },
      messageBody: {
        content: message.content,
        contentType: 'text/html',
        messageBodyId: message.id,
        messageId: message.id,
        embeddedDocument: message.embeddedDocument,
      },
      attachments: message.attachments.map(({ id, fileName, type, bytes }) => ({
        attachmentId: id,
        fileName,
        mimetype: type,
        size: bytes.length,
      })),
    })),
  });
}

async function takeMessage(c: Context, mailbox: Mailbox) {
  const { fault, body, message } = await readMessage(c, mailbox, 'Request');
  if (fault) return fault;
  if (body.messageId !== null || body.threadId !== null) return refuse(c, 400, 'A new message belongs to no thread');
  if (body.attachments?.length === 0) return refuse(c, 400, 'A new message without files has no "attachments"');
  mailbox.threads.unshift({ id: `T-${nextId()}`, subject: body.subject, messages: [message] });
  return c.json({ meta: { code: '', message: 'Message sent' } });
}

async function takeReply(c: Context, mailbox: Mailbox) {
  const { fault, body, message } = await readMessage(c, mailbox, 'Reply');
  if (fault) return fault;
  const thread = mailbox.threads.find(({ id }) => id === body.threadId);
  if (!thread || thread.messages[0].id !== `${body.messageId}`) {
    return refuse(c, 400, `${body.messageId} is not the newest message of the thread ${body.threadId}`);
  }
  if (!body.attachments) return refuse(c, 400, 'A reply always has "attachments"');
  thread.messages.unshift(message);
  mailbox.threads = [thread, ...mailbox.threads.filter(other => other !== thread)];
  return c.json(body);
}

interface SentMessage {
  subject: string;
  department: string;
  type: string;
  content: string;
  messageId: string | number | null;
  threadId: string | null;
  attachments?: ReturnType<typeof uploadRecord>[];
}

async function readMessage(c: Context, { uploads }: Mailbox, type: string) {
  const body = (await bodyOf(c.req.raw)) as SentMessage;
  const { subject, department, content, attachments = [] } = body;
  const files = attachments.flatMap(({ id }) => uploads.find(file => file.id === id) ?? []);
  const message: Message = {
    id: nextId(),
    isOwn: true,
    isRead: true,
    at: easternTime(),
    content: content.replaceAll('&', '&amp;').replaceAll('<', '&lt;').replaceAll('\n', '<br>'),
    attachments: files,
  };
  const infected = files.filter(({ fileName }) => fileName === 'infected.pdf').map(({ fileName }) => fileName);
  const reason =
    (!subject && 'There is no subject') ||
    (!content && 'There is no message') ||
    (department !== 'CUSTOMER SERVICE' && `Nobody knows the department ${department}`) ||
    (body.type !== type && `The type is ${body.type}`) ||
    (files.length !== attachments.length && 'Not all of these files were uploaded') ||
    (c.req.query('attachments') !== (files.length > 0 ? 'true' : undefined) &&
      'The address does not tell of the files') ||
    (infected.length > 0 && `Infected files [${infected.join(', ')}]`);
  return { fault: reason ? refuse(c, 400, reason) : undefined, body, message };
}

async function deleteMessages(c: Context, mailbox: Mailbox) {
  const body = await c.req.text();
  const ids: string[] = body.match(/\d+/g) ?? [];
  const known = mailbox.threads.flatMap(({ messages }) => messages.map(({ id }) => id));
  if (body !== `[${ids}]` || ids.length === 0 || !ids.every(id => known.includes(id))) {
    return refuse(c, 400, `These are no ids of messages: ${body}`);
  }
  mailbox.threads = mailbox.threads
    .map(thread => ({ ...thread, messages: thread.messages.filter(({ id }) => !ids.includes(id)) }))
    .filter(({ messages }) => messages.length > 0);
  return c.json({ message: 'Message(s) deleted successfully' });
}

const uploadRecord = ({ id, fileName }: StoredFile) => ({ fileName, dataId: `D-${id}`, id });

/** The bank's ids are numbers that JavaScript cannot hold. */
const jsonWithLongNumbers = (body: unknown) =>
  new Response(JSON.stringify(body).replace(/"(\d{19})"/g, '$1'), { headers: { 'content-type': 'application/json' } });
