/*
 * Draws a speaker with two sound waves under a corner-to-corner slash, with gaps in the outlines
 * where the slash passes through.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const VolumeOff = createDrawing(
  'VolumeOff',
  'M15 8a5 5 0 0 1 1.912 4.934m-1.377 2.602a5 5 0 0 1-.535 .464M17.7 5a9 9 0 0 1 2.362 11.086m-1.676 2.299a9 9 0 0 1-.686 .615M9.069 5.054l.431-.554a.8 .8 0 0 1 1.5 .5v2m0 4v8a.8 .8 0 0 1-1.5 .5l-3.5-4.5h-2a1 1 0 0 1-1-1v-4a1 1 0 0 1 1-1h2l1.294-1.664M3 3l18 18',
);
