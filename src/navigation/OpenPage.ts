import { action, makeObservable, observableRef } from 'mobx';
import type { ComponentType } from 'react';
import { shareRunning } from '@/core/util/shareRunning';
import type { PageProps, Route } from './Route';

/** Answers false when it leaves the matter to whoever comes next. */
export type BackHandler = () => unknown;

/** Asks the cardholder something if need be; true when the way is free. */
export type Question = () => Promise<boolean>;

let lastKey = 0;

/** A page that somebody opened, and the promise of the value that it is closed with. */
export class OpenPage {
  readonly key = `page-${(lastKey += 1)}`;
  /** The tab from which it was opened; closing the page shows that one again. */
  returnTab?: number;
  /** What the system's back does instead of closing the page. */
  onBack?: BackHandler = undefined;
  /** Stands in every way out of the page, such as another tab or a link from outside. */
  questionBeforeLeaving?: Question = undefined;
  private readonly closed: Promise<unknown>;
  private isHeard = false;
  close!: (value?: unknown) => void;

  constructor(
    readonly route: Route,
    readonly location: string,
    readonly Page: ComponentType<PageProps<unknown>>,
    public extra?: unknown,
  ) {
    this.closed = new Promise(resolve => {
      this.close = resolve;
    });
    makeObservable(this, { extra: observableRef, onBack: observableRef, takeExtra: action, takeBack: action });
  }

  /** The value it is closed with, for the first who opened it; a second tap on the same button hears nothing. */
  answer(): Promise<unknown> {
    if (this.isHeard) return this.closed.then(() => undefined);
    this.isHeard = true;
    return this.closed;
  }

  takeExtra(extra: unknown) {
    this.extra = extra;
  }

  takeBack(onBack?: BackHandler) {
    this.onBack = onBack;
  }

  /** Any web page can open links, and many at once: they share the question. */
  takeQuestion(question?: Question) {
    this.questionBeforeLeaving = question && shareRunning(question);
  }
}
