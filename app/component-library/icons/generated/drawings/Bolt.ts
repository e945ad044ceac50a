/*
 * Runs one zigzag stroke from (13,3) around the bolt and back to that point.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const Bolt = createDrawing('Bolt', 'M13 3l0 7l6 0l-8 11l0-7l-6 0l8-11');
