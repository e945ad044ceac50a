/*
 * Sets a closed panel on two posts, with a second text line shorter than the first.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const Billboard = createDrawing(
  'Billboard',
  'M3 6a1 1 0 0 1 1-1h16a1 1 0 0 1 1 1v8a1 1 0 0 1-1 1H4a1 1 0 0 1-1-1zM8 15v5M16 15v5M7 9h10M7 11.5h6',
);
