import { observer } from 'mobx-react-lite';
import type { WebViewBodyProps } from './WebViewBodyProps';

/** Browsers do not tell when a page in a frame has failed. */
export const WebViewBody = observer(function WebViewBody({ page, onShown }: WebViewBodyProps) {
  return (
    <iframe
      title="Web page"
      // A partner's page may not lead away from the app around it.
      sandbox="allow-scripts allow-forms allow-same-origin allow-popups"
      style={{ border: 0, width: '100%', height: '100%', backgroundColor: 'white' }}
      onLoad={onShown}
      {...('html' in page ? { srcDoc: page.html } : { src: page.uri })}
    />
  );
});
