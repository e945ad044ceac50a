import { cellular } from '~/platform/cellular/cellular';

/** The mobile network's name; a device that can't tell it must not keep the user out. */
export const getDeviceCarrier = (): Promise<string | null> =>
  cellular.getCarrierName().catch(() => null);
