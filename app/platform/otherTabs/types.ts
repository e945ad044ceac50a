/** Coordinates the browser tabs that run the app, because they share the browser's storage. */
export interface OtherTabs {
  /**
   * Calls `takeIn` when another tab has changed an entry of the key-value storage. `text` is null
   * if the entry was deleted.
   */
  watch: (key: string, takeIn: (text: string | null, before: string | null) => void) => void;
  /**
   * Makes the other tabs reload. Call this after a sign-in or logout, once the secure storage
   * contains the change.
   */
  follow: () => void;
  /**
   * Waits while another tab refreshes the sign-in tokens, and rejects if that takes too long. Call
   * `endTurn` after this tab's own refresh.
   */
  takeTurn: () => Promise<void>;
  endTurn: () => void;
}
