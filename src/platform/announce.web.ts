/** Long enough to be read out. What was said about an account must not stay in the page for ever. */
const keptMs = 10_000;

let region: HTMLElement | undefined;

/** Lets a screen reader say something, after whatever it is still saying. */
export function announce(text: string) {
  region ??= addRegion();
  const line = document.createElement('p');
  line.textContent = text;
  region.append(line);
  setTimeout(() => line.remove(), keptMs);
}

/** Screen readers read out what is added to it; nobody sees it. */
function addRegion() {
  const log = document.createElement('div');
  log.role = 'log';
  log.style.cssText = 'position: fixed; width: 1px; height: 1px; overflow: hidden; clip-path: inset(50%)';
  document.body.append(log);
  return log;
}
