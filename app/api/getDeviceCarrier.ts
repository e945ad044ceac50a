import { cellular } from '~/platform/cellular/cellular';

/**
 * Returns the name of the mobile network, or null if that fails, because signing in must still
 * work.
 */
export const getDeviceCarrier = (): Promise<string | null> =>
  cellular.getCarrierName().catch(() => null);
