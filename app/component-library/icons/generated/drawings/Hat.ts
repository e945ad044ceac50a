/*
 * Breaks the brim's upper edge between x=6 and x=18, where the crown covers it, and adds a curved
 * band.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const Hat = createDrawing(
  'Hat',
  'M6 13.8C4.2 14.3 3 15 3 16c0 1.7 4 3 9 3s9-1.3 9-3c0-1-1.2-1.7-3-2.2M6 14.5L7.8 7c.4-1.5 1.7-2.2 2.9-1.6c.9.4 1.7.4 2.6 0c1.2-.6 2.5.1 2.9 1.6l1.8 7.5M6.5 12.3c3.5 1.2 7.5 1.2 11 0',
);
