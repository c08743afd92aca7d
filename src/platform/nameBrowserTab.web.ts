/** Names the browser's tab after the page on show: that is what screen readers say first. */
export function nameBrowserTab(appName: () => string) {
  const name = () => {
    const titles = [...document.querySelectorAll<HTMLElement>('h1:not([inert] h1)')];
    const title = titles.findLast(({ offsetParent }) => offsetParent)?.textContent || appName();
    if (title !== document.title) document.title = title;
  };
  name();
  const changes = { subtree: true, childList: true, characterData: true, attributeFilter: ['class', 'inert'] };
  new MutationObserver(name).observe(document.body, changes);
}
