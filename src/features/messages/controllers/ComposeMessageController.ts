import { makeAutoObservable } from 'mobx';
import { AdobeAnalyticsServices } from '@/analytics/AdobeAnalyticsServices';
import { errorTexts } from '@/components/dialogs/showAppErrorDialog';
import { FormState } from '@/components/fields/FormState';
import { withLoader } from '@/components/loader/withLoader';
import { ApiFailure } from '@/core/network/ApiFailure';
import { outcomeOf } from '@/core/network/outcomeOf';
import { type Either, left, right } from '@/core/result/Either';
import { controllerOf } from '@/core/scopes/useController';
import { session } from '@/core/session/Session';
import { type FileSource, pickFile } from '@/platform/pickFile';
import { showLeaveDraftDialog } from '../components/showLeaveDraftDialog';
import { type AttachmentErrorType, type AttachmentFile, attach, sentNameOf } from '../data/attachments';
import { deleteDraftFile } from '../data/draftFiles';
import { findsNewMessage, type SecureMessage, SecureMessages } from '../data/secureMessages';
import { InfectedFilesFailure, sendMessage, sendReply } from '../data/sending';
import { composeTexts as texts } from '../texts/composeTexts';
import { showAttachmentError, showMissingParts } from './composeAlerts';
import { UploadedFiles } from './UploadedFiles';

interface MessageDraft {
  subject: string;
  content: string;
  files: readonly AttachmentFile[];
}

/** What an answer refers to. */
interface AnsweredMessage {
  messageId: string;
  threadId: string;
}

/** A message that is being written, new or as an answer. It reaches the bank whole or not at all. */
export class ComposeMessageController {
  readonly form: FormState<MessageDraft>;
  private readonly uploaded = new UploadedFiles();

  constructor(
    private readonly subject = '',
    private readonly answered?: AnsweredMessage,
  ) {
    this.form = new FormState(this.emptyDraft);
    makeAutoObservable<this, 'uploaded' | 'answered'>(
      this,
      { form: false, uploaded: false, answered: false },
      { autoBind: true },
    );
  }

  private get emptyDraft(): MessageDraft {
    return { subject: this.subject, content: '', files: [] };
  }

  /** True when the bank has the message. */
  async send(): Promise<boolean> {
    const { subject, content } = this.form.values;
    if (
      !this.form.accept({
        subject: subject ? undefined : texts.subjectMissing,
        content: content ? undefined : texts.messageMissing,
      })
    ) {
      showMissingParts(this.form.values);
      return false;
    }
    const isSent = await this.form.submit(() => withLoader(this.deliver), errorTexts.title);
    if (!isSent) return false;
    this.deleteFiles();
    if (!this.answered) {
      AdobeAnalyticsServices.adobeTrackAction('Secure Message Center', 'Secure Message Submitted', {
        loggedIn: true,
        secureMessageTopic: subject,
      });
    }
    return true;
  }

  async addFile(source: FileSource) {
    const file = await this.pick(source);
    if (typeof file === 'string') this.refuseFiles(file);
    else if (file) this.form.change({ files: [...this.form.values.files, file] });
  }

  removeFile(file: AttachmentFile) {
    this.form.change({ files: this.form.values.files.filter(other => other !== file) });
    deleteDraftFile(file.uri);
  }

  /** Asks before the draft gets lost; true when it may, and has. */
  async giveUp(): Promise<boolean> {
    const isMeant = await showLeaveDraftDialog();
    if (!isMeant) return false;
    this.deleteFiles();
    this.form.begin(this.emptyDraft);
    return true;
  }

  /** Undefined when the cardholder has been told already why the message stays here. */
  private async deliver(): Promise<Either<ApiFailure, true> | undefined> {
    const { subject, content, files } = this.form.values;
    const attachments = await this.uploaded.complete(files);
    if (!attachments) {
      this.refuseFiles('systemError');
      return undefined;
    }
    const letters = controllerOf(SecureMessages);
    const isNew = findsNewMessage(letters.complete, this.isThis);
    const message = { subject, content, attachments };
    const answer = await (this.answered ? sendReply(message, this.answered) : sendMessage(message));
    if (!answer.isRight() && answer.value instanceof InfectedFilesFailure) {
      this.removeInfected(answer.value);
      return undefined;
    }
    letters.countSent();
    const outcome = await outcomeOf(answer, letters, isNew);
    return outcome.flatMap(result => (result === 'done' ? right(true) : left(new ApiFailure(texts.outcomeUnknown))));
  }

  private isThis({ threadId, subject }: SecureMessage): boolean {
    return this.answered ? threadId === this.answered.threadId : subject === this.form.values.subject.trim();
  }

  private removeInfected(failure: InfectedFilesFailure) {
    const infected = this.form.values.files.filter(file =>
      [file.name, sentNameOf(file)].some(failure.isAbout, failure),
    );
    infected.forEach(this.removeFile);
    this.refuseFiles('systemError');
  }

  /** Tells why, and leads to the files. */
  private refuseFiles(error: AttachmentErrorType) {
    showAttachmentError(error);
    this.form.accept({ files: error });
  }

  private async pick(source: FileSource): Promise<AttachmentFile | AttachmentErrorType | undefined> {
    const { scope } = session;
    try {
      const picked = await pickFile(source);
      if (!picked) return undefined;
      if (session.scope === scope) return await attach(picked, this.form.values.files);
      // It would stay on the phone of somebody who has been logged out meanwhile.
      deleteDraftFile(picked.uri);
      return undefined;
    } catch {
      return 'systemError';
    }
  }

  private deleteFiles() {
    for (const { uri } of this.form.values.files) deleteDraftFile(uri);
  }
}
