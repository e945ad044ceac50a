/*
 * Stacks three 16-unit bars, evenly spaced at y=6, 12 and 18.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const Menu = createDrawing('Menu', 'M4 6l16 0M4 12l16 0M4 18l16 0');
