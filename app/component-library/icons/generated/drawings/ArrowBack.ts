/*
 * Draws an arrow to the left, with its tip at 5,12.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const ArrowBack = createDrawing('ArrowBack', 'M5 12l14 0M5 12l6 6M5 12l6-6');
