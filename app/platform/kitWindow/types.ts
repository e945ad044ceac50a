export interface KitWindowOptions {
  url: string;
  /** The window's name for screen readers. */
  title: string;
  /**
   * Receives what the page reports before it is done. On a phone, all reports arrive at the end.
   */
  onReport?: (report: unknown) => void;
  /** Receives the result of a window that seemed closed, but was only minimized. */
  onLateAnswer?: (answer: unknown) => void;
}

/**
 * Shows a page of the service in a window over the whole app, for example to link a bank. Returns
 * the page's result, or null if the user closed the page.
 *
 * In a browser, the page posts `{ kitWindow: 'report' | 'done', data }` to its parent. On a phone,
 * the page's address contains the query value `returnTo`. When the page is done, it goes to that
 * address and adds the query values `data` and `reports`, both as JSON.
 */
export type OpenKitWindow = (options: KitWindowOptions) => Promise<unknown>;

/**
 * Returns the result of a page if its return link has just started the app, or null. Android may
 * end the app while the user is on the page.
 */
export type GetLaunchAnswer = () => Promise<unknown>;

export interface KitDialogOptions {
  title: string;
  message: string;
  confirmLabel: string;
  /** Without this label, the dialog has only one button. */
  cancelLabel?: string;
}

/** Shows a question or a message in a dialog. Returns true if the user confirms it. */
export type ShowKitDialog = (options: KitDialogOptions) => Promise<boolean>;
