import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type WebViewSource =
  { uri: string; headers?: Record<string, string> } | { html: string; baseUrl?: string };

export interface WebViewNavigation {
  url: string;
  canGoBack: boolean;
  loading: boolean;
}

export interface WebViewError {
  code: number;
  description: string;
  domain?: string;
}

export interface WebViewHandle {
  goBack: () => void;
  reload: () => void;
  injectJavaScript: (script: string) => void;
}

export interface WebViewProps {
  ref?: Ref<WebViewHandle>;
  /** What a screen reader calls the page. */
  title: string;
  source: WebViewSource;
  style?: StyleProp<ViewStyle>;
  /** Addresses outside are never loaded; "*" stands for any text. Default: all web pages. */
  originWhitelist?: string[];
  cacheEnabled?: boolean;
  /** Keeps no cookies, cache or storage between two uses. */
  incognito?: boolean;
  /**
   * For a partner's page: in a browser it gets no origin, so it can't reach the app's storage.
   * Scripts can't be injected then, and only the page that `source` names is heard.
   */
  sandboxed?: boolean;
  scrollEnabled?: boolean;
  /** Runs in the main frame after each of its documents has loaded. */
  injectedJavaScript?: string;
  /** Runs before the page's own scripts; in a browser only as soon as the page has loaded. */
  injectedJavaScriptBeforeContentLoaded?: string;
  softwareRendering?: boolean;
  decelerationRate?: number;
  /** Decides about every navigation of the main frame; false refuses it. */
  onShouldStartLoadWithRequest?: (request: { url: string }) => boolean;
  onNavigationStateChange?: (navigation: WebViewNavigation) => void;
  /** The page's text messages, sent with `window.ReactNativeWebView.postMessage`. */
  onMessage?: (data: string) => void;
  /** The height of the page's content. */
  onHeightChanged?: (height: number) => void;
  onLoadStart?: () => void;
  onLoadEnd?: () => void;
  onError?: (error: WebViewError) => void;
  onHttpError?: (error: { statusCode: number; url: string }) => void;
}

/** Shows markup from outside. No script in it runs, and it never leaves its page. */
export interface InertHtmlViewProps {
  title: string;
  html: string;
  onOpenLink: (url: string) => void;
  onLoadEnd: () => void;
}

/** Another company's site: private, kept to its origin, and apart from all that the app stores. */
export interface IsolatedWebViewProps {
  ref?: Ref<Pick<WebViewHandle, 'injectJavaScript'>> | undefined;
  title: string;
  uri: string;
  /** Runs as it is, in the main frame, after each page of that origin has loaded. */
  script: string;
  onMessage: (data: string) => void;
  onShouldStartLoadWithRequest?: ((request: { url: string }) => boolean) | undefined;
  onLoad?: (() => void) | undefined;
  onError: (error: WebViewError & { url: string }) => void;
  onHttpError: (error: { statusCode: number; description: string; url: string }) => void;
}
