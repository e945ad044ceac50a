/*
 * Draws a head that narrows towards the chin, with two slanted strokes as eyes and a short curve
 * as the mouth.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const Alien = createDrawing(
  'Alien',
  'M11 17a2.5 2.5 0 0 0 2 0M12 3c-4.664 0-7.396 2.331-7.862 5.595a11.816 11.816 0 0 0 2 8.592a10.777 10.777 0 0 0 3.199 3.064c1.666 1 3.664 1 5.33 0a10.777 10.777 0 0 0 3.199-3.064a11.89 11.89 0 0 0 2-8.592c-.466-3.265-3.198-5.595-7.862-5.595l-.004 0M8 11l2 2M16 11l-2 2',
);
