/*
 * Fills a mug with a wavy liquid line from x=3 to x=17, then adds two steam curls and a handle arc
 * on the right.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const Coffee = createDrawing(
  'Coffee',
  'M3 14c.83 .642 2.077 1.017 3.5 1c1.423 .017 2.67-.358 3.5-1c.83-.642 2.077-1.017 3.5-1c1.423-.017 2.67 .358 3.5 1M8 3a2.4 2.4 0 0 0-1 2a2.4 2.4 0 0 0 1 2M12 3a2.4 2.4 0 0 0-1 2a2.4 2.4 0 0 0 1 2M3 10h14v5a6 6 0 0 1-6 6h-2a6 6 0 0 1-6-6v-5M16.746 16.726a3 3 0 1 0 .252-5.555',
);
