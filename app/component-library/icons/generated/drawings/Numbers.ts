/*
 * Forms a hash sign whose two uprights lean 4 units over their height.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const Numbers = createDrawing('Numbers', 'M5 9l14 0M5 15l14 0M11 4l-4 16M17 4l-4 16');
