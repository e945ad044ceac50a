export type AuthBrowserResult = { type: 'success'; url: string } | { type: 'cancel' };

/**
 * A browser for one sign-in with somebody else. With a return address it answers the link that the
 * page returned with; without one, that link arrives like any other incoming link.
 */
export interface AuthBrowser {
  open: (url: string, returnUrl?: string | null) => Promise<AuthBrowserResult>;
  /**
   * Waits for a page that returns after `open` has resolved with "cancel", and resolves with its link.
   * This happens because a minimized window looks like a closed one. Once another window has opened, the
   * promise never resolves.
   */
  waitForLateReturn: (returnUrl: string) => Promise<string>;
}
