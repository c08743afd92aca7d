import { PerformanceMonitor } from '@/analytics/PerformanceMonitor';
import { ApiUrlBuilder } from '@/core/network/ApiUrlBuilder';
import { jsonObjectOf, keptAnswerOrNothing } from '@/core/network/answers';
import { api } from '@/core/network/api';
import { Fetched } from '@/core/network/Fetched';
import type { HttpResponse } from '@/core/network/http';
import { flag, listOf, orElse, type RecordOf, record, text, texts } from '@/core/records/record';
import { compareDays } from '@/core/util/dates/compareDays';

const SecureMessageSummary = record('SecureMessageSummary', {
  createTimeStamp: text(),
  from: text(),
  read: orElse(flag(), true),
  threadId: text(),
  subject: text(),
});

const MessageThread = record('MessageThread', { threadId: text(), messageIds: texts() });

const MessageListAnswer = record('SecureMessageListResponse', {
  messages: listOf(SecureMessageSummary),
  messageThreads: listOf(MessageThread),
});

/** The newest message about some matter, with the ids of all that belong to it: none when the bank does not tell them. */
export type SecureMessage = RecordOf<typeof SecureMessageSummary> & { messageIds: readonly string[] };

async function getSecureMessages() {
  const answer = await PerformanceMonitor.timeAction('SMC Home', () =>
    api.get('/smc/messages', keptAnswerOrNothing(MessageListAnswer), { headers: ApiUrlBuilder.buildAuthHeaderMap }),
  );
  return answer.map(({ messages, messageThreads }): readonly SecureMessage[] => {
    const idsOf = new Map(messageThreads.map(({ threadId, messageIds }) => [threadId, messageIds]));
    return messages
      .map(message => ({ ...message, messageIds: idsOf.get(message.threadId) ?? [] }))
      .sort((a, b) => compareDays(b.createTimeStamp, a.createTimeStamp));
  });
}

/** What the bank and the cardholder have written to each other, the newest first. */
export class SecureMessages extends Fetched<readonly SecureMessage[]> {
  static readonly lifetime = 'session';
  private sentCount = 0;
  /** How many had been sent when the bank was asked for the list that is shown. */
  private listedCount = 0;

  constructor() {
    super(async () => {
      const { sentCount } = this;
      const answer = await getSecureMessages();
      if (answer.isRight()) this.listedCount = sentCount;
      return answer;
    });
  }

  /** The list, unless something that was sent from here may be missing in it. */
  get complete(): readonly SecureMessage[] | undefined {
    return this.isInDoubt || this.listedCount < this.sentCount ? undefined : this.value;
  }

  /** For everything that is sent from here: the bank may have it, and the list lacks it. */
  countSent() {
    this.sentCount += 1;
  }

  /** The bank does the same when it gives out a conversation. */
  markAsRead(threadId: string) {
    if (this.value)
      this.show(this.value.map(entry => (entry.threadId === threadId ? { ...entry, read: true } : entry)));
  }
}

/**
 * Tells of a later list whether a message of the cardholder's has come to the bank that was not there before; undefined
 * when that cannot be told. `isMeant` says which of them could be it.
 */
export function findsNewMessage(
  before: readonly SecureMessage[] | undefined,
  isMeant: (message: SecureMessage) => boolean,
): (now: readonly SecureMessage[]) => boolean | undefined {
  if (!before) return () => undefined;
  const countBefore = new Map(before.map(({ threadId, messageIds }) => [threadId, messageIds.length]));
  return now =>
    now.some(
      message =>
        message.from === 'You' &&
        message.messageIds.length > (countBefore.get(message.threadId) ?? 0) &&
        isMeant(message),
    );
}

export const deleteMessages = (messageIds: readonly string[]) =>
  PerformanceMonitor.timeAction('SMC Delete Message', () =>
    // Written by hand: the ids are numbers there, and as such would lose digits here.
    api.delete('/smc/messages', deletionAnswer, { body: `[${messageIds}]` }),
  );

function deletionAnswer(response: HttpResponse): true {
  if (jsonObjectOf(response).message === 'Message(s) deleted successfully') return true;
  throw new TypeError('The messages may still be there');
}
