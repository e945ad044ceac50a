/*
 * Points right with its tip at (15,12); ChevronLeft is its mirror image.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const ChevronRight = createDrawing('ChevronRight', 'M9 6l6 6l-6 6');
