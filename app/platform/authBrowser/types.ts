export type AuthBrowserResult = { type: 'success'; url: string } | { type: 'cancel' };

/**
 * Opens a browser in which the user signs in with a third party. With a `returnUrl`, `open` returns
 * the link that the last page leads to. Without one, that link arrives like any other incoming
 * link.
 */
export interface AuthBrowser {
  open: (url: string, returnUrl?: string | null) => Promise<AuthBrowserResult>;
  /**
   * Waits for a return link that arrives after `open` has returned "cancel". `open` also returns
   * that when the user only minimizes the browser, in which they can still finish. Once another
   * browser has opened, the promise never resolves.
   */
  waitForLateReturn: (returnUrl: string) => Promise<string>;
}
