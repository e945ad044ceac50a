/*
 * Stops the banknote's outline on the right and bottom so the pencil at the lower right stays
 * clear of it.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const OtherLoan = createDrawing(
  'OtherLoan',
  'M11 18h-6a2 2 0 0 1-2-2v-8a2 2 0 0 1 2-2h14a2 2 0 0 1 2 2v3M9 12a3 3 0 1 0 6 0a3 3 0 0 0-6 0M6 12h.01M18.42 15.61a2.1 2.1 0 1 1 2.97 2.97l-3.39 3.42h-3v-3l3.42-3.39',
);
