// The browser's history holds two entries of ours. Its back button leads to the lower one, from where we return to
// the upper one at once: so "back" can mean whatever the app needs, and "forward" leads nowhere.
type Entry = 'lower' | 'upper';

const sandbox = new URLSearchParams(window.location.search).get('sandbox');

/** The page that the address bar asks for. */
export function startLocation(): string {
  const query = new URLSearchParams(window.location.search);
  query.delete('sandbox');
  return window.location.pathname + (query.size > 0 ? `?${query}` : '');
}

/** Shows where the person is; the name of the sandbox's copy stays, so that a reload talks to the same one. */
export function showLocation(location: string) {
  const address = new URL(location, window.location.origin);
  if (sandbox) address.searchParams.set('sandbox', sandbox);
  window.history.replaceState(window.history.state, '', address);
}

/** Calls the handler for the browser's back button; when that answers false, the app is left. */
export function watchSystemBack(handler: () => boolean): () => void {
  const { history } = window;
  if (history.state !== 'upper') {
    history.replaceState('lower' satisfies Entry, '');
    history.pushState('upper' satisfies Entry, '');
  }
  let isReturning = false;
  const follow = () => {
    if (history.state === 'lower') {
      isReturning = true;
      history.forward();
    } else if (isReturning) {
      isReturning = false;
      if (!handler()) history.go(-2);
    }
  };
  window.addEventListener('popstate', follow);
  return () => window.removeEventListener('popstate', follow);
}
