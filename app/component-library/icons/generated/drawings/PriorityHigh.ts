/*
 * Separates the exclamation bar from its dot, a 0.01-long segment at y=19.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const PriorityHigh = createDrawing('PriorityHigh', 'M12 19v.01M12 15v-10');
