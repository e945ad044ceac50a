/*
 * Draws an arrow that points up, with its tip at 12,5.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const ArrowUpward = createDrawing('ArrowUpward', 'M12 5l0 14M18 11l-6-6M6 11l6-6');
