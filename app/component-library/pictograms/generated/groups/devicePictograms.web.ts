/*
 * Maps the names of device pictograms to drawings in browsers.
 */
import { drawOnDemand } from '~/component-library/icons/drawOnDemand';

/**
 * The loaders are asynchronous, so a drawing may not be available on the first render.
 */
export const devicePictograms = {
  desktop: drawOnDemand(async () => (await import('../drawings/Desktop')).Desktop),
  manageAnywhere: drawOnDemand(
    async () => (await import('../drawings/ManageAnywhere')).ManageAnywhere,
  ),
  phoneLocked: drawOnDemand(async () => (await import('../drawings/PhoneLocked')).PhoneLocked),
  refurbishedDevices: drawOnDemand(
    async () => (await import('../drawings/RefurbishedDevices')).RefurbishedDevices,
  ),
};
