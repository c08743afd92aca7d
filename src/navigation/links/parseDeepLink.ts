import { parseUrl } from '@/core/util/parseUrl';
import { DeeplinkApi } from '@/platform/DeeplinkApi';

/** A page of the app, with what the link says besides. */
export interface PageLink {
  kind: 'page';
  path: string;
  query: Record<string, string>;
}

export type DeepLink =
  | PageLink
  /** Something that the app does without showing a page. */
  | { kind: 'function'; action: string; url: URL }
  /** The link of the text message by which cardholders prove who they are. */
  | { kind: 'stepUp' };

export function parseDeepLink(link: string): DeepLink | undefined {
  const url = parseUrl(link);
  if (!url) return undefined;
  const action = functionOf(url);
  if (action) return { kind: 'function', action, url };
  if (/verifystepup/i.test(link)) return { kind: 'stepUp' };
  return { kind: 'page', path: url.pathname, query: Object.fromEntries(url.searchParams) };
}

/** "assurance" for "tesselmobile://fn/assurance" and for "tesselmobile://app/fn/assurance". */
function functionOf(url: URL): string | undefined {
  if (url.protocol !== `${DeeplinkApi.scheme}:`) return undefined;
  const [, ...segments] = url.pathname.toLowerCase().split('/');
  const [namespace, action] = url.hostname.toLowerCase() === 'fn' ? ['fn', ...segments] : segments;
  return namespace === 'fn' ? action : undefined;
}
