/*
 * Traces a right-pointing triangle from (7,4) and returns there without a close command.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const Play = createDrawing('Play', 'M7 4v16l13-8l-13-8');
