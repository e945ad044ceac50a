/*
 * Maps four food icon names to drawings for Android, each required synchronously only when the
 * arrow given to drawOnDemand is called.
 */
import { drawOnDemand } from '../../drawOnDemand';
import type { DrawingProps } from '~/component-library/icons/createDrawing';

export const foodIcons = {
  beer: drawOnDemand<DrawingProps>(() => require('../drawings/Beer').Beer),
  burger: drawOnDemand<DrawingProps>(() => require('../drawings/Burger').Burger),
  coffee: drawOnDemand<DrawingProps>(() => require('../drawings/Coffee').Coffee),
  fries: drawOnDemand<DrawingProps>(() => require('../drawings/Fries').Fries),
};
