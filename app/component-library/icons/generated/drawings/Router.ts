/*
 * Draws a router box with an antenna and two signal arcs; the 0.01-long strokes are its indicator
 * dots.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const Router = createDrawing(
  'Router',
  'M3 15a2 2 0 0 1 2-2h14a2 2 0 0 1 2 2v4a2 2 0 0 1-2 2h-14a2 2 0 0 1-2-2l0-4M17 17l0 .01M13 17l0 .01M15 13l0-2M11.75 8.75a4 4 0 0 1 6.5 0M8.5 6.5a8 8 0 0 1 13 0',
);
