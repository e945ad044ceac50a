import { cellular } from '~/platform/cellular/cellular';

/**
 * Returns the name of the mobile network, which sign-in requests contain. Returns null if the name
 * is not available, because the user must still be able to sign in.
 */
export const getDeviceCarrier = (): Promise<string | null> =>
  cellular.getCarrierName().catch(() => null);
