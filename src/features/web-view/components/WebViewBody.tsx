import { observer } from 'mobx-react-lite';
import { useRef } from 'react';
import { WebView } from 'react-native-webview';
import { parseUrl } from '@/core/util/parseUrl';
import { ExternalLinkLauncher, isPhoneOrMail } from '@/navigation/links/ExternalLinkLauncher';
import type { WebViewBodyProps } from './WebViewBodyProps';

export const WebViewBody = observer(function WebViewBody({ page, onShown, onFailed }: WebViewBodyProps) {
  const webView = useRef<WebView<object>>(null);
  return (
    <WebView<object>
      ref={webView}
      source={page}
      // Nothing of a partner's page stays on the phone.
      incognito
      // Only iPhones follow this: docs/native-host.md tells what Android needs.
      mediaCapturePermissionGrantType="deny"
      // Otherwise the web view opens what is not listed here in other apps, without asking us.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({ url }) => staysInside(url)}
      // iOS reports taps on plain elements only to pages that listen to clicks.
      injectedJavaScript="document.body.addEventListener('click', function() {}); true;"
      onLoad={() => {
        onShown();
        webView.current?.requestFocus();
      }}
      onError={onFailed}
      // A phone short of memory ends what draws the page, and leaves a white area.
      onContentProcessDidTerminate={onFailed}
      onRenderProcessGone={onFailed}
    />
  );
});

function staysInside(address: string): boolean {
  const url = parseUrl(address);
  if (url && isPhoneOrMail(url)) void ExternalLinkLauncher.openLink(address);
  return url !== undefined && ['https:', 'http:', 'about:'].includes(url.protocol);
}
