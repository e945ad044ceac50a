/*
 * Points left with its tip at (9,12); ChevronRight is its mirror image.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const ChevronLeft = createDrawing('ChevronLeft', 'M15 6l-6 6l6 6');
