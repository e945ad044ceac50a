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
  /** The page's name for screen readers. */
  title: string;
  source: WebViewSource;
  style?: StyleProp<ViewStyle>;
  /**
   * An address may be loaded if it begins with one of these entries. "*" stands for any text.
   * Defaults to all web pages.
   */
  originWhitelist?: string[];
  cacheEnabled?: boolean;
  /** Loads the page without cookies and cached files from earlier visits. */
  incognito?: boolean;
  /**
   * Set this for a partner's page, so that it can't read the app's storage in a browser. The app
   * can't inject scripts into such a page, and receives messages only from the address in `source`.
   */
  sandboxed?: boolean;
  scrollEnabled?: boolean;
  /** A script that runs in the main frame each time a document has loaded there. */
  injectedJavaScript?: string;
  /**
   * A script that runs before the page's own scripts. In a browser, it runs only after the page has
   * loaded, because the app can't change the page earlier.
   */
  injectedJavaScriptBeforeContentLoaded?: string;
  softwareRendering?: boolean;
  decelerationRate?: number;
  /** Called before each navigation of the main frame. Return false to prevent it. */
  onShouldStartLoadWithRequest?: (request: { url: string }) => boolean;
  onNavigationStateChange?: (navigation: WebViewNavigation) => void;
  /**
   * Receives the text messages that the page sends with `window.ReactNativeWebView.postMessage`.
   */
  onMessage?: (data: string) => void;
  /** Receives the height of the page's content in px. */
  onHeightChanged?: (height: number) => void;
  onLoadStart?: () => void;
  onLoadEnd?: () => void;
  onError?: (error: WebViewError) => void;
  onHttpError?: (error: { statusCode: number; url: string }) => void;
}

/**
 * The props of `InertHtmlView`, which shows HTML from outside the app. Scripts in the HTML do not
 * run. Pressing a link only calls `onOpenLink`.
 */
export interface InertHtmlViewProps {
  title: string;
  html: string;
  onOpenLink: (url: string) => void;
  onLoadEnd: () => void;
}

/**
 * The props of `IsolatedWebView`, which shows another company's site. The site can't access the
 * app's storage. If the view leaves the site, `onError` is called.
 */
export interface IsolatedWebViewProps {
  ref?: Ref<Pick<WebViewHandle, 'injectJavaScript'>> | undefined;
  title: string;
  uri: string;
  /** A script that runs in the main frame, each time a page of the site's origin has loaded. */
  script: string;
  onMessage: (data: string) => void;
  onShouldStartLoadWithRequest?: ((request: { url: string }) => boolean) | undefined;
  onLoad?: (() => void) | undefined;
  onError: (error: WebViewError & { url: string }) => void;
  onHttpError: (error: { statusCode: number; description: string; url: string }) => void;
}
