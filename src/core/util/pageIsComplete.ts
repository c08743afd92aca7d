/** Settles when the page on show is drawn and the phone has nothing more urgent to do. */
export const pageIsComplete = () =>
  new Promise(resolve => {
    if ('requestIdleCallback' in globalThis) requestIdleCallback(resolve, { timeout: 1000 });
    else setTimeout(resolve, 100);
  });
