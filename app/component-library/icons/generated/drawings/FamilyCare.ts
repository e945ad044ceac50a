/*
 * Groups three figures: the middle one has full shoulders, while those beside it have only their
 * outer shoulder.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const FamilyCare = createDrawing(
  'FamilyCare',
  'M10 13a2 2 0 1 0 4 0a2 2 0 0 0-4 0M8 21v-1a2 2 0 0 1 2-2h4a2 2 0 0 1 2 2v1M15 5a2 2 0 1 0 4 0a2 2 0 0 0-4 0M17 10h2a2 2 0 0 1 2 2v1M5 5a2 2 0 1 0 4 0a2 2 0 0 0-4 0M3 13v-1a2 2 0 0 1 2-2h2',
);
