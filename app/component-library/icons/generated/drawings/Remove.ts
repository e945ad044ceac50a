/*
 * Draws a minus sign as one horizontal stroke, x 5 to 19.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const Remove = createDrawing('Remove', 'M5 12l14 0');
