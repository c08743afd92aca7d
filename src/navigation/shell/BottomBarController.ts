import { makeAutoObservable, observableRef } from 'mobx';
import { SharedDataRepository } from '@/core/account/SharedDataRepository';
import { controllerOf } from '@/core/scopes/useController';
import { LocalStorageService } from '@/core/storage/LocalStorageService';
import { shareRunning } from '@/core/util/shareRunning';
import type { Question } from '../OpenPage';
import { tabPaths } from '../Route';
import { router } from '../Router';
import { signOut } from '../signOut';
import { leaveApp } from '../systemNavigation';

/** The four tabs, in the order of `tabPaths`. */
const options = ['home', 'payment', 'rewards', 'settings'] as const;

/** One of them. The bar can show fewer, so its position there tells nothing about its place in the router. */
export type BottomNavigationOption = (typeof options)[number];

/** The ways between the tabs, and what their pages tell each other about them. */
export class BottomBarController {
  static readonly lifetime = 'session';

  /** Secure messages that wait to be read. */
  unreadMessageCount = 0;
  /** Lets the cardholder accept the terms of bill pay; the shell brings the dialog. */
  askForPaymentTerms: Question = async () => false;
  /** In this session. The account's settings may be missing, or late to say so. */
  private wereTermsAccepted = false;
  private isAsking = false;

  constructor() {
    makeAutoObservable<BottomBarController, 'isAsking' | 'wereTermsAccepted'>(
      this,
      { askForPaymentTerms: observableRef, isAsking: false, wereTermsAccepted: false },
      { autoBind: true },
    );
  }

  get tabs(): readonly BottomNavigationOption[] {
    const { isRewardsEnabled } = LocalStorageService.readClientCapabilities();
    return options.filter(option => option !== 'rewards' || isRewardsEnabled);
  }

  get currentTab(): BottomNavigationOption {
    return options[router.tree.tabIndex];
  }

  /** Shows the first page of a tab; false when the cardholder stays where they are. */
  async selectTab(target: BottomNavigationOption): Promise<boolean> {
    const path = tabPaths[options.indexOf(target)];
    if (!this.tabs.includes(target) || !(await this.isWayFree(target, path))) return false;
    await router.go(path);
    return true;
  }

  /** Goes back to a tab whose page was only moved aside, and shows it as it was left. */
  async returnToTab(target: BottomNavigationOption) {
    if (await this.isWayFree(target)) await router.selectTab(options.indexOf(target));
  }

  /** The system's back where no page is left to close: it leads home, and from there out of the account. */
  async goBack() {
    if (this.currentTab !== 'home') await this.selectTab('home');
    else if (await this.isWayFree('home', '/')) await signOut().then(leaveApp);
  }

  setUnreadMessageCount(count: number) {
    this.unreadMessageCount = count;
  }

  /** Two taps on a way to payments get one dialog. */
  takePaymentTermsQuestion(question: Question) {
    this.askForPaymentTerms = shareRunning(question);
  }

  /** `path` is given when the pages that were left there make room for it. */
  private async isWayFree(target: BottomNavigationOption, path?: string): Promise<boolean> {
    // One tap asks; others that come meanwhile do nothing.
    if (this.isAsking) return false;
    this.isAsking = true;
    try {
      if (target === 'payment' && !(await this.ensurePaymentTermsAccepted())) return false;
      return await router.isFreeToLeave(path);
    } finally {
      this.isAsking = false;
    }
  }

  /** Every way to payments passes here first; false when the cardholder does not accept their terms. */
  async ensurePaymentTermsAccepted(): Promise<boolean> {
    const { value: sharedData } = controllerOf(SharedDataRepository);
    if (this.wereTermsAccepted || sharedData?.accountSettings.isBPATermsAgreed) return true;
    this.wereTermsAccepted = await this.askForPaymentTerms();
    return this.wereTermsAccepted;
  }
}
