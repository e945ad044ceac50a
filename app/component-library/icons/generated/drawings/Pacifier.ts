/*
 * Stacks a teat, a mouth shield and a ring; the teat and ring are open arcs that end at the
 * shield.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const Pacifier = createDrawing(
  'Pacifier',
  'M5 11c0-1.5 1.5-2 3-1.5c2.5.8 5.5.8 8 0c1.5-.5 3 0 3 1.5s-1.5 3-3.5 3h-7C6.5 14 5 12.5 5 11zM9.5 9.8C8.5 8.8 8 7.8 8 6.7C8 4.6 9.8 3 12 3s4 1.6 4 3.7c0 1.1-.5 2.1-1.5 3.1M9.2 14a3.8 3.8 0 1 0 5.6 0',
);
