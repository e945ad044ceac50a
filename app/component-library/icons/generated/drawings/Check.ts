/*
 * Drops from (5,12) to (10,17), then rises to (20,7) as a single open stroke.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const Check = createDrawing('Check', 'M5 12l5 5l10-10');
