export type AuthBrowserResult = { type: 'success'; url: string } | { type: 'cancel' };

/**
 * A browser for one sign-in with somebody else. With a return address it answers the link that the
 * page returned with; without one, that link arrives like any other incoming link.
 */
export interface AuthBrowser {
  open: (url: string, returnUrl?: string | null) => Promise<AuthBrowserResult>;
  /**
   * Resolves with the link of a page that returns after `open` has answered "cancel", because a
   * minimized window looks like a closed one. Never resolves once another window has opened.
   */
  waitForLateReturn: (returnUrl: string) => Promise<string>;
}
