/*
 * Draws a left-pointing arrow whose tail curves round and back underneath.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const Undo = createDrawing('Undo', 'M9 14l-4-4l4-4M5 10h11a4 4 0 1 1 0 8h-1');
