/*
 * Curves a palette around a thumb notch at the lower right, then adds three radius-1 paint wells,
 * the middle one set higher than the others.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const Paint = createDrawing(
  'Paint',
  'M12 21a9 9 0 0 1 0-18c4.97 0 9 3.582 9 8c0 1.06-.474 2.078-1.318 2.828c-.844 .75-1.989 1.172-3.182 1.172h-2.5a2 2 0 0 0-1 3.75a1.3 1.3 0 0 1-1 2.25M7.5 10.5a1 1 0 1 0 2 0a1 1 0 1 0-2 0M11.5 7.5a1 1 0 1 0 2 0a1 1 0 1 0-2 0M15.5 10.5a1 1 0 1 0 2 0a1 1 0 1 0-2 0',
);
