export type AuthBrowserResult = { type: 'success'; url: string } | { type: 'cancel' };

/**
 * Opens a browser in which the user signs in with a third party. With a `returnUrl`, `open` returns
 * the link that the last page leads to. Without one, that link arrives like any other incoming
 * link.
 */
export interface AuthBrowser {
  open: (url: string, returnUrl?: string | null) => Promise<AuthBrowserResult>;
  /**
   * Waits for a return link even after `open` has returned "cancel", because the user may only have
   * minimized the browser. Never resolves once another browser has opened.
   */
  waitForLateReturn: (returnUrl: string) => Promise<string>;
}
