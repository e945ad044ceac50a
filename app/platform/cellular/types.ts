export interface Cellular {
  /** The mobile network's name, or null where the device has or tells none. */
  getCarrierName: () => Promise<string | null>;
}
