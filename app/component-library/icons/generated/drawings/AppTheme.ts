/*
 * Draws three fanned color swatches. The 0.01-unit line becomes a dot through the round line caps.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const AppTheme = createDrawing(
  'AppTheme',
  'M19 3h-4a2 2 0 0 0-2 2v12a4 4 0 0 0 8 0v-12a2 2 0 0 0-2-2M13 7.35l-2-2a2 2 0 0 0-2.828 0l-2.828 2.828a2 2 0 0 0 0 2.828l9 9M7.3 13h-2.3a2 2 0 0 0-2 2v4a2 2 0 0 0 2 2h12M17 17l0 .01',
);
