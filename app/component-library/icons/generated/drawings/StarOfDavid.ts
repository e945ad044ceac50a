/*
 * Draws two overlapping triangles, one pointing up and one down, each closed separately.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const StarOfDavid = createDrawing('StarOfDavid', 'M12 3l7.8 13.5H4.2zM12 21L4.2 7.5h15.6z');
