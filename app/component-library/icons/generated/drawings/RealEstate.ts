/*
 * Stands a round-topped building and a small tree on one shared ground line at y=21.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const RealEstate = createDrawing(
  'RealEstate',
  'M3 21h18M19 21v-4M19 17a2 2 0 0 0 2-2v-2a2 2 0 1 0-4 0v2a2 2 0 0 0 2 2M14 21v-14a3 3 0 0 0-3-3h-4a3 3 0 0 0-3 3v14M9 17v4M8 13h2M8 9h2',
);
