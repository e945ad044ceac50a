/*
 * Supplies the pictograms of everyday objects on Android through synchronous loaders wrapped by
 * `drawOnDemand`.
 */
import { drawOnDemand } from '~/component-library/icons/drawOnDemand';

/**
 * The `require` calls must stay inside the arrow functions. Moved out, they would evaluate all
 * these drawings as soon as the group is imported, which happens whenever `pictograms.ts` is
 * loaded.
 */
export const objectPictograms = {
  book: drawOnDemand(() => require('../drawings/Book').Book),
  car: drawOnDemand(() => require('../drawings/Car').Car),
  certification: drawOnDemand(() => require('../drawings/Certification').Certification),
  digitalAssets: drawOnDemand(() => require('../drawings/DigitalAssets').DigitalAssets),
  emails: drawOnDemand(() => require('../drawings/Emails').Emails),
  envelopes: drawOnDemand(() => require('../drawings/Envelopes').Envelopes),
  flyer: drawOnDemand(() => require('../drawings/Flyer').Flyer),
  generator: drawOnDemand(() => require('../drawings/Generator').Generator),
  printCollateral: drawOnDemand(() => require('../drawings/PrintCollateral').PrintCollateral),
  signageAndAdvertisements: drawOnDemand(
    () => require('../drawings/SignageAndAdvertisements').SignageAndAdvertisements,
  ),
  solarPanel: drawOnDemand(() => require('../drawings/SolarPanel').SolarPanel),
  zipPackage: drawOnDemand(() => require('../drawings/ZipPackage').ZipPackage),
};
