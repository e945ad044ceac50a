/*
 * Draws one line entering at (3,12) and forking into two right-pointing arrows, at y 7 and y 17.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const Split = createDrawing(
  'Split',
  'M21 17h-5.397a5 5 0 0 1-4.096-2.133l-.514-.734a5 5 0 0 0-4.096-2.133h-3.897M21 7h-5.395a5 5 0 0 0-4.098 2.135l-.51 .73a5 5 0 0 1-4.097 2.135h-3.9M18 10l3-3l-3-3M18 20l3-3l-3-3',
);
