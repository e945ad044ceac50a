/*
 * Draws a speech bubble with two lines of text, open at the lower right to leave room for a
 * four-pointed star.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const AiChatExperiment = createDrawing(
  'AiChatExperiment',
  'M8 9h8M8 13h6M12 21l-3-3h-3a3 3 0 0 1-3-3v-8a3 3 0 0 1 3-3h12a3 3 0 0 1 3 3v5M19 22.5a4.75 4.75 0 0 1 3.5-3.5a4.75 4.75 0 0 1-3.5-3.5a4.75 4.75 0 0 1-3.5 3.5a4.75 4.75 0 0 1 3.5 3.5',
);
