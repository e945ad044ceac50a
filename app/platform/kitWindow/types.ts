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
 * Shows a page of the service over the whole app, just as a third-party SDK shows its own screens.
 * Returns the page's result, or null if the user closed the page.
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

/** Asks the user in a dialog of the system's style. Returns true if they confirm. */
export type ShowKitDialog = (options: KitDialogOptions) => Promise<boolean>;
