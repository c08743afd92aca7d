/** Hears of every error that nobody has caught. */
export function watchUncaughtErrors(report: (error: unknown) => void) {
  window.addEventListener('error', ({ error, message }) => report(error ?? message));
  window.addEventListener('unhandledrejection', ({ reason }) => report(reason));
}
