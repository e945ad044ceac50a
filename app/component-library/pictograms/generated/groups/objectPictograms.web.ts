import { onDemand } from '~/component-library/icons/onDemand';

export const objectPictograms = {
  book: onDemand(async () => (await import('../drawings/Book')).Book),
  car: onDemand(async () => (await import('../drawings/Car')).Car),
  certification: onDemand(async () => (await import('../drawings/Certification')).Certification),
  digitalAssets: onDemand(async () => (await import('../drawings/DigitalAssets')).DigitalAssets),
  emails: onDemand(async () => (await import('../drawings/Emails')).Emails),
  envelopes: onDemand(async () => (await import('../drawings/Envelopes')).Envelopes),
  flyer: onDemand(async () => (await import('../drawings/Flyer')).Flyer),
  generator: onDemand(async () => (await import('../drawings/Generator')).Generator),
  printCollateral: onDemand(
    async () => (await import('../drawings/PrintCollateral')).PrintCollateral,
  ),
  signageAndAdvertisements: onDemand(
    async () => (await import('../drawings/SignageAndAdvertisements')).SignageAndAdvertisements,
  ),
  solarPanel: onDemand(async () => (await import('../drawings/SolarPanel')).SolarPanel),
  zipPackage: onDemand(async () => (await import('../drawings/ZipPackage')).ZipPackage),
};
