/*
 * Draws a video camera, a rounded body with a lens hood widening to the right.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const VideoCamera = createDrawing(
  'VideoCamera',
  'M15 10l4.553-2.276a1 1 0 0 1 1.447 .894v6.764a1 1 0 0 1-1.447 .894l-4.553-2.276v-4M3 8a2 2 0 0 1 2-2h8a2 2 0 0 1 2 2v8a2 2 0 0 1-2 2h-8a2 2 0 0 1-2-2l0-8',
);
