import { onDemand } from '~/component-library/icons/onDemand';

export const devicePictograms = {
  desktop: onDemand(async () => (await import('../drawings/Desktop')).Desktop),
  manageAnywhere: onDemand(async () => (await import('../drawings/ManageAnywhere')).ManageAnywhere),
  phoneLocked: onDemand(async () => (await import('../drawings/PhoneLocked')).PhoneLocked),
  refurbishedDevices: onDemand(
    async () => (await import('../drawings/RefurbishedDevices')).RefurbishedDevices,
  ),
};
