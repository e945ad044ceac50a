/*
 * Draws a speech bubble holding two text lines, with its outline left open at the lower right so
 * the star there does not cross it.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const Review = createDrawing(
  'Review',
  'M8 9h8M8 13h4.5M10 19l-1-1h-3a3 3 0 0 1-3-3v-8a3 3 0 0 1 3-3h12a3 3 0 0 1 3 3v4.5M17.8 20.817l-2.172 1.138a.392 .392 0 0 1-.568-.41l.415-2.411l-1.757-1.707a.389 .389 0 0 1 .217-.665l2.428-.352l1.086-2.193a.392 .392 0 0 1 .702 0l1.086 2.193l2.428 .352a.39 .39 0 0 1 .217 .665l-1.757 1.707l.414 2.41a.39 .39 0 0 1-.567 .411l-2.172-1.138',
);
