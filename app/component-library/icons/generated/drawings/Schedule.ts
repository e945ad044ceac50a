/*
 * Draws a clock face with both hands as one stroke bending at the centre.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const Schedule = createDrawing('Schedule', 'M3 12a9 9 0 1 0 18 0a9 9 0 0 0-18 0M12 7v5l3 3');
