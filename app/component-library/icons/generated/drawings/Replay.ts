/*
 * Draws an almost full circle with a corner arrowhead at its lower end.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const Replay = createDrawing('Replay', 'M19.95 11a8 8 0 1 0-.5 4m.5 5v-5h-5');
