import { makeAutoObservable } from 'mobx';
import { AlertBannerManager } from '@/components/alerts/AlertBannerManager';
import { errorTexts, showErrorDialogWithHaptics } from '@/components/dialogs/showAppErrorDialog';
import { fillText } from '@/content/placeholders/fillValues';
import { technicalGlitch } from '@/core/network/ApiFailure';
import { controllerOf } from '@/core/scopes/useController';
import { router } from '@/navigation/Router';
import { type SecureMessage, SecureMessages } from '../data/secureMessages';
import { loadUnreadMessageCount } from '../data/unreadMessageCount';
import { deletionTexts as texts } from '../texts/messageCenterTexts';
import { deleteAfterQuestion } from './deleteAfterQuestion';

/** Lets people choose conversations from the list, and delete them. */
export class SecureMessageCenterController {
  isSelecting = false;
  /** Threads instead of rows, which move when the list is loaded anew. */
  private selectedThreads: readonly string[] = [];

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  get selected(): readonly SecureMessage[] {
    const { value = [] } = controllerOf(SecureMessages);
    return this.selectedThreads.flatMap(id => value.find(({ threadId }) => threadId === id) ?? []);
  }

  async load() {
    const [messages] = await Promise.all([controllerOf(SecureMessages).refresh(), loadUnreadMessageCount()]);
    return messages;
  }

  /** For those who pull the list down: old rows alone would look like the bank's answer. */
  async refresh() {
    const { location } = router;
    const messages = await this.load();
    // On another page nobody waits for it any more.
    if (messages.isRight() || router.location !== location) return;
    showErrorDialogWithHaptics(technicalGlitch, errorTexts.title);
  }

  setSelecting(isSelecting: boolean) {
    this.isSelecting = isSelecting;
    this.selectedThreads = [];
  }

  isSelected({ threadId }: SecureMessage): boolean {
    return this.selectedThreads.includes(threadId);
  }

  toggle(message: SecureMessage) {
    const others = this.selectedThreads.filter(id => id !== message.threadId);
    this.selectedThreads = this.isSelected(message) ? others : [...others, message.threadId];
  }

  async deleteSelected() {
    const { selected } = this;
    if (!(await deleteAfterQuestion(selected))) return;
    this.setSelecting(false);
    controllerOf(AlertBannerManager).addAlert({
      page: 'secureMessageCenterLandingPage',
      alertTitle: texts.successTitle,
      content: fillText(texts.success, { message: selected.length > 1 ? texts.many : texts.one }),
    });
    await this.load();
  }
}
