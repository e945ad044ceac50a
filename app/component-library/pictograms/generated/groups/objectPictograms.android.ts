import { onDemand } from '~/component-library/icons/onDemand';

export const objectPictograms = {
  book: onDemand(() => require('../drawings/Book').Book),
  car: onDemand(() => require('../drawings/Car').Car),
  certification: onDemand(() => require('../drawings/Certification').Certification),
  digitalAssets: onDemand(() => require('../drawings/DigitalAssets').DigitalAssets),
  emails: onDemand(() => require('../drawings/Emails').Emails),
  envelopes: onDemand(() => require('../drawings/Envelopes').Envelopes),
  flyer: onDemand(() => require('../drawings/Flyer').Flyer),
  generator: onDemand(() => require('../drawings/Generator').Generator),
  printCollateral: onDemand(() => require('../drawings/PrintCollateral').PrintCollateral),
  signageAndAdvertisements: onDemand(
    () => require('../drawings/SignageAndAdvertisements').SignageAndAdvertisements,
  ),
  solarPanel: onDemand(() => require('../drawings/SolarPanel').SolarPanel),
  zipPackage: onDemand(() => require('../drawings/ZipPackage').ZipPackage),
};
