/*
 * Draws two chevrons pointing away from each other, up above and down below.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const UnfoldMore = createDrawing('UnfoldMore', 'M8 9l4-4l4 4M16 15l-4 4l-4-4');
