/*
 * Draws an arrow to the right with a large, 6-unit head.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const ArrowForward = createDrawing('ArrowForward', 'M5 12l14 0M13 18l6-6M13 6l6 6');
