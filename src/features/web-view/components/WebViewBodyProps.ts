import type { WebPage } from '../data/webPageOf';

export interface WebViewBodyProps {
  page: WebPage;
  onShown(): void;
  onFailed(): void;
}
