/*
 * Widens the cone's stripes from 5.2 to 8.4 units to follow its sloping sides.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const ConstructionCone = createDrawing(
  'ConstructionCone',
  'M4 20l16 0M9.4 10l5.2 0M7.8 15l8.4 0M6 20l5-15h2l5 15',
);
