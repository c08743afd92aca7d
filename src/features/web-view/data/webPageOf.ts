import { escapeHtml } from '@/core/util/formatting/html';
import { parseUrl } from '@/core/util/parseUrl';
import type { WebViewRouteArgs } from '@/navigation/destinations/WebViewRoutes';
import { isAllowedPage, isPrivatePage } from '@/navigation/links/ExternalLinkLauncher';

/** An address to load, or a page of our own. */
export type WebPage = { uri: string } | { html: string };

/** What the web view is to show; undefined when it must not go there. */
export function webPageOf({ url, token, postTokenByForm }: WebViewRouteArgs): WebPage | undefined {
  const address = parseUrl(url);
  const isOpen = postTokenByForm ? isPrivatePage : isAllowedPage;
  if (!address || !isOpen(address)) return undefined;
  return postTokenByForm ? { html: hiddenFormPostPage(token, address.href) } : { uri: address.href };
}

/** Hands the token over in a form, because an address would end up in logs and histories. */
const hiddenFormPostPage = (token: string | undefined, url: string) => `<!DOCTYPE html>
<html>
  <body>
    Loading...
    <form id="hiddenForm" method="POST" action="${escapeHtml(url)}">
      <input type="hidden" name="token" value="${escapeHtml(String(token ?? null))}">
    </form>
    <script>document.getElementById('hiddenForm').submit();</script>
  </body>
</html>`;
