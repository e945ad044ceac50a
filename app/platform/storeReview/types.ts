export interface StoreReview {
  /** Whether the store's own prompt can show here. */
  isAvailable: () => Promise<boolean>;
  /** The store decides whether its prompt really appears, and tells nobody. */
  requestReview: () => Promise<void>;
}
