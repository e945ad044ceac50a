/*
 * Spans two 5-unit-wide ear cups with a radius-8 band whose ends land on their outer edges.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const Headphones = createDrawing(
  'Headphones',
  'M4 15a2 2 0 0 1 2-2h1a2 2 0 0 1 2 2v3a2 2 0 0 1-2 2h-1a2 2 0 0 1-2-2l0-3M15 15a2 2 0 0 1 2-2h1a2 2 0 0 1 2 2v3a2 2 0 0 1-2 2h-1a2 2 0 0 1-2-2l0-3M4 15v-3a8 8 0 0 1 16 0v3',
);
