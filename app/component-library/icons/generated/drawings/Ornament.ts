/*
 * Hangs a radius-8 ball from a small caret hook and wraps two wavy bands across it, each ending
 * near the outline.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const Ornament = createDrawing(
  'Ornament',
  'M4 13a8 8 0 1 0 16 0a8 8 0 1 0-16 0M11 5l1-2l1 2M4.512 10.161c2.496-1.105 4.992-.825 7.488 .839c2.627 1.752 5.255 1.97 7.882 .653M4.315 15.252c2.561-1.21 5.123-.96 7.685 .748c2.293 1.528 4.585 1.889 6.878 1.081',
);
