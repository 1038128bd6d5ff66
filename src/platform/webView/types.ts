import type { Ref } from 'react';
import type { WebView, WebViewProps } from 'react-native-webview';

type Handlers = 'onShouldStartLoadWithRequest' | 'onNavigationStateChange';

export interface WebPageProps extends Omit<WebViewProps, 'source' | Handlers> {
  source: { html: string; baseUrl?: string } | { uri: string };
  /** Asked before each page; false leaves the page where it is. */
  onShouldStartLoadWithRequest?(request: { url: string }): boolean;
  onNavigationStateChange?(state: { url: string }): void;
  /** Phones only. */
  ref?: Ref<WebView>;
}
