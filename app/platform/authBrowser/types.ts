export type AuthBrowserResult = { type: 'success'; url: string } | { type: 'cancel' };

/**
 * A browser for one sign-in with somebody else. With a return address it answers the link that the
 * page returned with; without one, that link arrives like any other incoming link.
 */
export interface AuthBrowser {
  open: (url: string, returnUrl?: string | null) => Promise<AuthBrowserResult>;
}
