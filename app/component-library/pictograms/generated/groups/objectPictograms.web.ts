/*
 * Supplies the pictograms of objects in browsers, where each drawing arrives through a promise
 * instead of a direct `require`.
 */
import { drawOnDemand } from '~/component-library/icons/drawOnDemand';

/**
 * Keep the imports inside the functions and not at the top of the file. A static import would tie
 * the drawing to this group, so it would load together with the whole catalogue even if no page
 * shows it.
 */
export const objectPictograms = {
  book: drawOnDemand(async () => (await import('../drawings/Book')).Book),
  car: drawOnDemand(async () => (await import('../drawings/Car')).Car),
  certification: drawOnDemand(
    async () => (await import('../drawings/Certification')).Certification,
  ),
  digitalAssets: drawOnDemand(
    async () => (await import('../drawings/DigitalAssets')).DigitalAssets,
  ),
  emails: drawOnDemand(async () => (await import('../drawings/Emails')).Emails),
  envelopes: drawOnDemand(async () => (await import('../drawings/Envelopes')).Envelopes),
  flyer: drawOnDemand(async () => (await import('../drawings/Flyer')).Flyer),
  generator: drawOnDemand(async () => (await import('../drawings/Generator')).Generator),
  printCollateral: drawOnDemand(
    async () => (await import('../drawings/PrintCollateral')).PrintCollateral,
  ),
  signageAndAdvertisements: drawOnDemand(
    async () => (await import('../drawings/SignageAndAdvertisements')).SignageAndAdvertisements,
  ),
  solarPanel: drawOnDemand(async () => (await import('../drawings/SolarPanel')).SolarPanel),
  zipPackage: drawOnDemand(async () => (await import('../drawings/ZipPackage')).ZipPackage),
};
