import { useRef } from 'react';
import type { WebView as PlatformWebView } from 'react-native-webview';
import { standardsParser } from '@/components/theme';
import { WebPage, type WebPageProps } from '@/platform/webView';
import { openURL } from '@/services/urls';
import { isInsecureOutsidePage } from './viewerLinks';

interface Props extends Partial<WebPageProps> {
  html?: string;
}

const toDocument = (html: string) => `<!DOCTYPE html>
<html>
  <head>
    <meta name="viewport" content="width=device-width, initial-scale=1">
    <style>body { font-family: sans-serif; padding: ${standardsParser('mediumLarge')}px; }</style>
  </head>
  <body>${html}</body>
</html>`;

/** Shows HTML text as a page, or whatever page its other properties name. */
export function WebView({ html = '', ...props }: Props) {
  const view = useRef<PlatformWebView>(null);
  const leaveInsecurePage = ({ url }: { url: string }) => {
    if (!isInsecureOutsidePage(url)) return;
    view.current?.stopLoading();
    openURL(url);
  };
  return (
    <WebPage
      ref={view}
      testID="webView"
      source={{ html: toDocument(html), baseUrl: '' }}
      originWhitelist={['*']}
      onNavigationStateChange={leaveInsecurePage}
      {...props}
    />
  );
}
