import { onDemand } from '~/component-library/icons/onDemand';
import type { DrawingProps } from '~/component-library/icons/createDrawing';

export const transportIcons = {
  bike: onDemand<DrawingProps>(() => require('../drawings/Bike').Bike),
  car: onDemand<DrawingProps>(() => require('../drawings/Car').Car),
  carriage: onDemand<DrawingProps>(() => require('../drawings/Carriage').Carriage),
  drive: onDemand<DrawingProps>(() => require('../drawings/Drive').Drive),
  gas: onDemand<DrawingProps>(() => require('../drawings/Gas').Gas),
  golfCart: onDemand<DrawingProps>(() => require('../drawings/GolfCart').GolfCart),
  sailboat: onDemand<DrawingProps>(() => require('../drawings/Sailboat').Sailboat),
  scooter: onDemand<DrawingProps>(() => require('../drawings/Scooter').Scooter),
  ship: onDemand<DrawingProps>(() => require('../drawings/Ship').Ship),
  transit: onDemand<DrawingProps>(() => require('../drawings/Transit').Transit),
  truck: onDemand<DrawingProps>(() => require('../drawings/Truck').Truck),
};
