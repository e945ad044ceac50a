/*
 * Draws an arrow to the right with a small, 4-unit head.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const ArrowRightAlt = createDrawing('ArrowRightAlt', 'M5 12l14 0M15 16l4-4M15 8l4 4');
