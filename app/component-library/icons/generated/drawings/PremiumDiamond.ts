/*
 * Cuts a flat-topped gem with a slightly rounded lower point and a glint line.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const PremiumDiamond = createDrawing(
  'PremiumDiamond',
  'M6 5h12l3 5l-8.5 9.5a.7 .7 0 0 1-1 0l-8.5-9.5l3-5M10 12l-2-2.2l.6-1',
);
