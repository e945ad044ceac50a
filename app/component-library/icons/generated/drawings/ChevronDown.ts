/*
 * Points down with its tip at (12,15), midway between the two arm ends.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const ChevronDown = createDrawing('ChevronDown', 'M6 9l6 6l6-6');
