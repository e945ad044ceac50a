/*
 * Plots two rising lines of four points each, one above the other.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const MultilineChart = createDrawing('MultilineChart', 'M3 13l5-5 5 4 8-8M3 19l6-4 5 3 7-6');
