/*
 * Climbs in a zigzag from (3,17) to (21,7), where the arrowhead corner meets it.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const ChartUp = createDrawing('ChartUp', 'M3 17l6-6l4 4l8-8M14 7l7 0l0 7');
