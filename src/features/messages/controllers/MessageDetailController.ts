import { makeAutoObservable, observableRef } from 'mobx';
import { Fetched } from '@/core/network/Fetched';
import { controllerOf } from '@/core/scopes/useController';
import { router } from '@/navigation/Router';
import { getConversation } from '../data/conversation';
import { type SecureMessage, SecureMessages } from '../data/secureMessages';
import { loadUnreadMessageCount } from '../data/unreadMessageCount';
import { ComposeMessageController } from './ComposeMessageController';
import { deleteAfterQuestion } from './deleteAfterQuestion';

/** An open conversation, and the answer that is being written to it. */
export class MessageDetailController {
  readonly conversation = new Fetched(() => this.load());
  reply?: ComposeMessageController = undefined;

  constructor(private readonly thread: Pick<SecureMessage, 'threadId' | 'messageIds'>) {
    makeAutoObservable<this, 'thread'>(
      this,
      { conversation: false, thread: false, reply: observableRef },
      { autoBind: true },
    );
  }

  get subject(): string {
    const listed = controllerOf(SecureMessages).value?.find(({ threadId }) => threadId === this.thread.threadId);
    return this.conversation.value?.[0]?.messageHeader.subject ?? listed?.subject ?? '';
  }

  get replySubject(): string {
    return /RE: |Re: /.test(this.subject) ? this.subject : `RE: ${this.subject}`;
  }

  /** An answer would get lost if the page was left now. */
  get hasChanges(): boolean {
    return this.reply?.form.hasChanges ?? false;
  }

  startReply() {
    const { threadId, messageIds } = this.thread;
    this.reply = new ComposeMessageController(this.replySubject, { threadId, messageId: messageIds[0] });
  }

  /** Asks before the answer gets lost; true when it may, and has. */
  async giveUpReply(): Promise<boolean> {
    return this.reply?.giveUp() ?? true;
  }

  async closeReply() {
    if (!this.hasChanges || (await this.giveUpReply())) this.endReply();
  }

  async delete() {
    if (await deleteAfterQuestion([this.thread])) router.pop();
  }

  private endReply() {
    this.reply = undefined;
  }

  private async load() {
    const { threadId, messageIds } = this.thread;
    const answer = await getConversation(messageIds);
    answer.ifRight(() => {
      controllerOf(SecureMessages).markAsRead(threadId);
      // People may go on to another tab, where the bottom bar still tells of it.
      void loadUnreadMessageCount();
    });
    return answer;
  }
}
