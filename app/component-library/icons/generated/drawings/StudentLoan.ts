/*
 * Draws a graduation cap with its right side cut short to fit a dollar sign.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const StudentLoan = createDrawing(
  'StudentLoan',
  'M22 8L12 4L2 8l10 4l10-4v3M6 9.6V15c0 1.6 2.6 2.9 6 3M18 9.6V11M21 15h-2.5a1.5 1.5 0 0 0 0 3h1a1.5 1.5 0 0 1 0 3h-2.5M19 21v1m0-8v1',
);
