import { onDemand } from '~/component-library/icons/onDemand';

export const devicePictograms = {
  desktop: onDemand(() => require('../drawings/Desktop').Desktop),
  manageAnywhere: onDemand(() => require('../drawings/ManageAnywhere').ManageAnywhere),
  phoneLocked: onDemand(() => require('../drawings/PhoneLocked').PhoneLocked),
  refurbishedDevices: onDemand(() => require('../drawings/RefurbishedDevices').RefurbishedDevices),
};
