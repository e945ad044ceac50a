/*
 * Draws a plus whose two 14-unit strokes cross at the center.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const Add = createDrawing('Add', 'M12 5l0 14M5 12l14 0');
