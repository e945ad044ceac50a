/*
 * Maps names of transport icons to drawings for the web, with a dynamic `import()` per drawing,
 * which lets the bundler split them into separate chunks.
 */
import { drawOnDemand } from '../../drawOnDemand';

/**
 * Each loader returns a promise of the drawing itself, not of its module, because it awaits the
 * import and then picks the named export.
 */
export const transportIcons = {
  bike: drawOnDemand(async () => (await import('../drawings/Bike')).Bike),
  car: drawOnDemand(async () => (await import('../drawings/Car')).Car),
  carriage: drawOnDemand(async () => (await import('../drawings/Carriage')).Carriage),
  drive: drawOnDemand(async () => (await import('../drawings/Drive')).Drive),
  gas: drawOnDemand(async () => (await import('../drawings/Gas')).Gas),
  golfCart: drawOnDemand(async () => (await import('../drawings/GolfCart')).GolfCart),
  sailboat: drawOnDemand(async () => (await import('../drawings/Sailboat')).Sailboat),
  scooter: drawOnDemand(async () => (await import('../drawings/Scooter')).Scooter),
  ship: drawOnDemand(async () => (await import('../drawings/Ship')).Ship),
  transit: drawOnDemand(async () => (await import('../drawings/Transit')).Transit),
  truck: drawOnDemand(async () => (await import('../drawings/Truck')).Truck),
};
