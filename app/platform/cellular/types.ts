export interface Cellular {
  /**
   * Returns the name of the mobile network, or null if the device has none or does not reveal it.
   */
  getCarrierName: () => Promise<string | null>;
}
