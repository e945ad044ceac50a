/*
 * Points up with its tip at (12,9); ChevronDown is the same shape flipped.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const ChevronUp = createDrawing('ChevronUp', 'M6 15l6-6l6 6');
