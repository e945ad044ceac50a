export interface StoreReview {
  /** Whether the store's own prompt for a review can appear on this device. */
  isAvailable: () => Promise<boolean>;
  /** Asks the store to show its prompt. The store may ignore the request without an error. */
  requestReview: () => Promise<void>;
}
