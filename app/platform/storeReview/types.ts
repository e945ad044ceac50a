export interface StoreReview {
  /** Whether the store's own prompt for a review can appear on this device. */
  isAvailable: () => Promise<boolean>;
  /**
   * Asks the store to show its prompt. The store decides whether the prompt appears, and does not
   * report it.
   */
  requestReview: () => Promise<void>;
}
