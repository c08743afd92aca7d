import { router } from '../Router';

export interface WebViewRouteArgs {
  url: string;
  /** Signs the cardholder in at a partner's site. */
  token?: string;
  postTokenByForm?: boolean;
}

export const WebViewRoutes = {
  /** Covers the tabs. */
  pushWebView: (args: WebViewRouteArgs) => router.push('/web-view', args),
};
