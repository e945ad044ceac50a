/*
 * Draws six arms, each a V-shaped barb plus a stem. Every stem bends near the centre and ends
 * about where the next one bends, which forms the inner hexagon.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const Snowflake = createDrawing(
  'Snowflake',
  'M10 4l2 1l2-1M12 2v6.5l3 1.72M17.928 6.268l.134 2.232l1.866 1.232M20.66 7l-5.629 3.25l.01 3.458M19.928 14.268l-1.866 1.232l-.134 2.232M20.66 17l-5.629-3.25l-2.99 1.738M14 20l-2-1l-2 1M12 22v-6.5l-3-1.72M6.072 17.732l-.134-2.232l-1.866-1.232M3.34 17l5.629-3.25l-.01-3.458M4.072 9.732l1.866-1.232l.134-2.232M3.34 7l5.629 3.25l2.99-1.738',
);
