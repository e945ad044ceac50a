/*
 * Points one arrow down and one up, leaving the middle between them empty.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const Move = createDrawing('Move', 'M9 18l3 3l3-3M12 15v6M15 6l-3-3l-3 3M12 3v6');
