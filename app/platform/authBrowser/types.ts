export type AuthBrowserResult = { type: 'success'; url: string } | { type: 'cancel' };

/**
 * Opens a browser in which the user signs in with a third party. If you pass a `returnUrl`, `open`
 * returns the link with which the sign-in ends. If not, `externalLinks` reports that link.
 */
export interface AuthBrowser {
  open: (url: string, returnUrl?: string | null) => Promise<AuthBrowserResult>;
  /**
   * Waits for the return link after `open` has returned "cancel", because the user may only have
   * minimized the browser. If `open` is called again before the link arrives, the promise never
   * resolves.
   */
  waitForLateReturn: (returnUrl: string) => Promise<string>;
}
