import { useRef } from 'react';
import type { WebView as PlatformWebView } from 'react-native-webview';
import { WebPage, type WebPageProps } from '@/platform/webView';
import { openURL } from '@/services/urls';
import { usePageStyle } from './usePageStyle';
import { isInsecureOutsidePage } from './viewerLinks';

interface Props extends Partial<WebPageProps> {
  html?: string;
}

const toDocument = (html: string, style: string) => `<!DOCTYPE html>
<html>
  <head>
    <meta name="viewport" content="width=device-width, initial-scale=1">
    <style>${style}</style>
  </head>
  <body>${html}</body>
</html>`;

/** Shows HTML text as a page, or whatever page its other properties name. */
export function WebView({ html = '', ...props }: Props) {
  const style = usePageStyle();
  const view = useRef<PlatformWebView>(null);
  const leaveInsecurePage = ({ url }: { url: string }) => {
    if (!isInsecureOutsidePage(url)) return;
    view.current?.stopLoading();
    openURL(url);
  };
  const document = style === undefined ? undefined : { html: toDocument(html, style), baseUrl: '' };
  const { source = document } = props;
  if (!source) return null;
  return (
    <WebPage
      ref={view}
      testID="webView"
      originWhitelist={['*']}
      onNavigationStateChange={leaveInsecurePage}
      {...props}
      source={source}
    />
  );
}
