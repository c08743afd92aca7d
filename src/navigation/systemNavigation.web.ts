// The browser's history holds two entries of ours. Its back button leads to the lower one, from where we return to
// the upper one at once: so "back" can mean whatever the app needs, and "forward" leads nowhere.
type Entry = 'lower' | 'upper';

// They say to which copy of the sandbox the test build talks, as whom and in whose colour: a reload must find them again.
const lasting = ['sandbox', 'as', 'color'].flatMap(name => {
  const value = new URLSearchParams(window.location.search).get(name);
  return value === null ? [] : [{ name, value }];
});

/** The page that the address bar asks for. */
export function startLocation(): string {
  const query = new URLSearchParams(window.location.search);
  for (const { name } of lasting) query.delete(name);
  return window.location.pathname + (query.size > 0 ? `?${query}` : '');
}

/** Shows where the person is. */
export function showLocation(location: string) {
  const address = new URL(location, window.location.origin);
  for (const { name, value } of lasting) address.searchParams.set(name, value);
  window.history.replaceState(window.history.state, '', address);
}

/** Goes to where the browser was before. */
export const leaveApp = () => window.history.go(-2);

/**
 * Calls the handler for the browser's back button; when that answers false, the app is left. The escape key does the
 * same, but stays in the app.
 */
export function watchSystemBack(handler: (staysInApp?: boolean) => boolean): () => void {
  const { history } = window;
  let isReturning = false;
  // Browsers pass over entries from before the first tap or typed letter: "back" would leave the app from any page.
  const addEntry = () => {
    if (isReturning || history.state === 'upper' || navigator.userActivation?.isActive === false) return;
    history.replaceState('lower' satisfies Entry, '');
    history.pushState('upper' satisfies Entry, '');
  };
  const follow = () => {
    if (history.state === 'lower') {
      isReturning = true;
      history.forward();
    } else if (isReturning) {
      isReturning = false;
      if (!handler()) leaveApp();
    }
  };
  const escape = ({ key, defaultPrevented }: KeyboardEvent) => {
    if (key === 'Escape' && !defaultPrevented) handler(true);
  };
  for (const type of ['click', 'keydown']) window.addEventListener(type, addEntry, true);
  window.addEventListener('popstate', follow);
  window.addEventListener('keydown', escape);
  return () => {
    for (const type of ['click', 'keydown']) window.removeEventListener(type, addEntry, true);
    window.removeEventListener('popstate', follow);
    window.removeEventListener('keydown', escape);
  };
}
