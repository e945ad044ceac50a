/*
 * Draws a zigzag data line above a flat baseline at y 19.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const ShowChart = createDrawing('ShowChart', 'M4 19l16 0M4 15l4-6l4 2l4-5l4 4');
