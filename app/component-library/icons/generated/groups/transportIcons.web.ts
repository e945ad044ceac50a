import { onDemand } from '~/component-library/icons/onDemand';

export const transportIcons = {
  bike: onDemand(async () => (await import('../drawings/Bike')).Bike),
  car: onDemand(async () => (await import('../drawings/Car')).Car),
  carriage: onDemand(async () => (await import('../drawings/Carriage')).Carriage),
  drive: onDemand(async () => (await import('../drawings/Drive')).Drive),
  gas: onDemand(async () => (await import('../drawings/Gas')).Gas),
  golfCart: onDemand(async () => (await import('../drawings/GolfCart')).GolfCart),
  sailboat: onDemand(async () => (await import('../drawings/Sailboat')).Sailboat),
  scooter: onDemand(async () => (await import('../drawings/Scooter')).Scooter),
  ship: onDemand(async () => (await import('../drawings/Ship')).Ship),
  transit: onDemand(async () => (await import('../drawings/Transit')).Transit),
  truck: onDemand(async () => (await import('../drawings/Truck')).Truck),
};
