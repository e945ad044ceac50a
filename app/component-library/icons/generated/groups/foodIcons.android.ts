import { onDemand } from '~/component-library/icons/onDemand';
import type { DrawingProps } from '~/component-library/icons/createDrawing';

export const foodIcons = {
  beer: onDemand<DrawingProps>(() => require('../drawings/Beer').Beer),
  burger: onDemand<DrawingProps>(() => require('../drawings/Burger').Burger),
  coffee: onDemand<DrawingProps>(() => require('../drawings/Coffee').Coffee),
  fries: onDemand<DrawingProps>(() => require('../drawings/Fries').Fries),
};
