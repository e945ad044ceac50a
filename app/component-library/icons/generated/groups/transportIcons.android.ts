/*
 * Maps names of transport icons to drawings for Android, deferring each drawing's `require` until
 * its loader is called.
 */
import { drawOnDemand } from '../../drawOnDemand';
import type { DrawingProps } from '~/component-library/icons/createDrawing';

/**
 * Keep these keys equal to those of the web map. Code that looks up an icon is shared by both
 * platforms, and a key present in one map only would give `undefined` on the other.
 */
export const transportIcons = {
  bike: drawOnDemand<DrawingProps>(() => require('../drawings/Bike').Bike),
  car: drawOnDemand<DrawingProps>(() => require('../drawings/Car').Car),
  carriage: drawOnDemand<DrawingProps>(() => require('../drawings/Carriage').Carriage),
  drive: drawOnDemand<DrawingProps>(() => require('../drawings/Drive').Drive),
  gas: drawOnDemand<DrawingProps>(() => require('../drawings/Gas').Gas),
  golfCart: drawOnDemand<DrawingProps>(() => require('../drawings/GolfCart').GolfCart),
  sailboat: drawOnDemand<DrawingProps>(() => require('../drawings/Sailboat').Sailboat),
  scooter: drawOnDemand<DrawingProps>(() => require('../drawings/Scooter').Scooter),
  ship: drawOnDemand<DrawingProps>(() => require('../drawings/Ship').Ship),
  transit: drawOnDemand<DrawingProps>(() => require('../drawings/Transit').Transit),
  truck: drawOnDemand<DrawingProps>(() => require('../drawings/Truck').Truck),
};
