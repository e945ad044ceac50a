/*
 * Crosses two separate 12-unit diagonals at the centre point (12,12) to form an X.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const Close = createDrawing('Close', 'M18 6l-12 12M6 6l12 12');
