/*
 * Maps the names of device pictograms to drawings on Android.
 */
import { drawOnDemand } from '~/component-library/icons/drawOnDemand';

/**
 * The functions delay each `require` until `drawOnDemand` calls them.
 */
export const devicePictograms = {
  desktop: drawOnDemand(() => require('../drawings/Desktop').Desktop),
  manageAnywhere: drawOnDemand(() => require('../drawings/ManageAnywhere').ManageAnywhere),
  phoneLocked: drawOnDemand(() => require('../drawings/PhoneLocked').PhoneLocked),
  refurbishedDevices: drawOnDemand(
    () => require('../drawings/RefurbishedDevices').RefurbishedDevices,
  ),
};
