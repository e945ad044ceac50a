/*
 * Outlines a handset with a speaker line on top and a dot at y=17.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const Mobile = createDrawing(
  'Mobile',
  'M6 5a2 2 0 0 1 2-2h8a2 2 0 0 1 2 2v14a2 2 0 0 1-2 2h-8a2 2 0 0 1-2-2v-14M11 4h2M12 17v.01',
);
