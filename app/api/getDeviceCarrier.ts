import { cellular } from '~/platform/cellular/cellular';

/**
 * Returns the name of the mobile network for sign-in requests. Returns null on an error, so that
 * the user can still sign in.
 */
export const getDeviceCarrier = (): Promise<string | null> =>
  cellular.getCarrierName().catch(() => null);
