/*
 * Draws an arrow that points down, with its tip at 12,19.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const ArrowDownward = createDrawing('ArrowDownward', 'M12 5l0 14M18 13l-6 6M6 13l6 6');
