export interface KitWindowOptions {
  url: string;
  /** The window's name for screen readers. */
  title: string;
  /**
   * Receives each report of the page. In a browser, reports arrive immediately. On a phone, they
   * arrive together with the page's result.
   */
  onReport?: (report: unknown) => void;
  /** Receives the result of a window that seemed closed, but was only minimized. */
  onLateAnswer?: (answer: unknown) => void;
}

/**
 * Shows a web page of the service in front of the app, for example to link a bank. Returns the
 * page's result, or null if the user closes the page.
 *
 * The page sends its reports and its result as follows:
 * - In a browser, it posts each as `{ kitWindow: 'report' | 'done', data }` to its parent.
 * - On a phone, it opens the link in its query parameter `returnTo`. It adds the result to the link
 *   as `data`, and the reports as `reports`, both in JSON.
 */
export type OpenKitWindow = (options: KitWindowOptions) => Promise<unknown>;

/**
 * Returns the result of a page that was open when Android ended the app. The page's return link
 * launches the app again and contains the result. Returns null if there is no such result.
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
