import type { ComponentType } from 'react';
import { WebView } from 'react-native-webview';
import type { WebPageProps } from './types';

export const WebPage = WebView as ComponentType<WebPageProps>;
export type { WebPageProps } from './types';
