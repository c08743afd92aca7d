type Report = (error: unknown) => void;

interface Hermes {
  enablePromiseRejectionTracker?(options: {
    allRejections: boolean;
    onUnhandled(id: number, error: unknown): void;
  }): void;
}

/** Hears of every error that nobody has caught. The app goes on: outside development the phone would end it. */
export function watchUncaughtErrors(report: Report) {
  const showInDevelopment = __DEV__ ? ErrorUtils.getGlobalHandler() : undefined;
  ErrorUtils.setGlobalHandler((error, isFatal) => {
    report(error);
    showInDevelopment?.(error, isFatal);
  });
  // In development React Native has its own, with a message on the screen.
  if (__DEV__) return;
  const { HermesInternal } = globalThis as { HermesInternal?: Hermes };
  HermesInternal?.enablePromiseRejectionTracker?.({
    allRejections: true,
    onUnhandled: (_id, error) => report(error),
  });
}
