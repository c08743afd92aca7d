import { compareStructural, reaction } from 'mobx';
import { OverlayRegistry } from '@/components/overlays/OverlayRegistry';
import { topPage } from './PageTree';
import { router } from './Router';

/** Tells monitoring by name what comes on show: every page, and the overlays that have a name. */
export function observeNavigation(report: (name: string) => void): () => void {
  return reaction(whatIsOnShow, ({ name }) => name && report(name), {
    equals: compareStructural,
    fireImmediately: true,
  });
}

function whatIsOnShow() {
  const overlay = OverlayRegistry.entries.findLast(({ name }) => name);
  const page = topPage(router.tree);
  return { key: overlay?.key ?? page?.key, name: overlay?.name ?? page?.route.name ?? page?.route.path };
}
