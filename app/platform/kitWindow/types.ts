export interface KitWindowOptions {
  url: string;
  /** What a screen reader calls the window. */
  title: string;
  /** Told what the page reports before it is done. On a phone it all comes at the end. */
  onReport?: (report: unknown) => void;
  /** Receives the result of a window that seemed closed, but was only minimized. */
  onLateAnswer?: (answer: unknown) => void;
}

/**
 * Shows a page of the service over the whole app, as an outside kit shows its own screens. Answers
 * what the page hands back, or null when the user closed it.
 *
 * In a browser the page posts `{ kitWindow: 'report' | 'done', data }` to its parent. On a phone it
 * is opened with the query value `returnTo` and goes there when it is done, with the query values
 * `data` and, for its reports, `reports`, both JSON.
 */
export type OpenKitWindow = (options: KitWindowOptions) => Promise<unknown>;

/**
 * Returns the result of a page if its return link has just started the app, or null. Android may end the
 * app while the user is on the page.
 */
export type GetLaunchAnswer = () => Promise<unknown>;

export interface KitDialogOptions {
  title: string;
  message: string;
  confirmLabel: string;
  /** Without it there is only one button. */
  cancelLabel?: string;
}

/** Asks in the system's own style; true when the user confirmed. */
export type ShowKitDialog = (options: KitDialogOptions) => Promise<boolean>;
