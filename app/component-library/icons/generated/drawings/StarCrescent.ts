/*
 * Draws a crescent from two arcs of different radius, 8.5 outside and 7.2 inside, with a
 * five-pointed star beside it.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const StarCrescent = createDrawing(
  'StarCrescent',
  'M15.5 5a8.5 8.5 0 1 0 0 14a7.2 7.2 0 1 1 0-14zM17 8.6L17.84 10.84L20.23 10.95L18.36 12.44L19 14.75L17 13.43L15 14.75L15.64 12.44L13.77 10.95L16.16 10.84z',
);
